import { useStableCallback } from '@yav/ui';
import { useCallback, useState } from 'react';
import { type StoreAction, useDispatch } from '../store/useDispatch';
import { useReadFailure } from '../store/useReadFailure';
import { useReadInFront } from './useReadInFront';

/**
 * A read whose answer may be that there is nothing: only the server can say so, neither a failure
 * nor the time until it answers. It is sent whenever the screen comes to the front. `createRead`
 * must keep its identity.
 */
export function useFollowedRead(createRead: () => StoreAction) {
  const dispatch = useDispatch();
  const { hasFailed, follow } = useReadFailure();
  const [isAnswered, setIsAnswered] = useState(false);
  const isRetry = useStableCallback(() => hasFailed);

  const refresh = useCallback(async () => {
    // That there is nothing stays said until the server says otherwise.
    if (isRetry()) setIsAnswered(false);
    await follow(dispatch(createRead()));
    setIsAnswered(true);
  }, [dispatch, follow, createRead, isRetry]);
  useReadInFront(refresh);

  return { isAnswered, hasFailed, refresh };
}
