import { useCallback } from 'react';
import type { RecordReference } from '../server/RecordReference';
import { useDispatch } from '../store/useDispatch';
import { markAllMailMessageAsRead } from './mailMessagesSlice';

export function useMarkAllMailMessages({ model, modelId }: RecordReference) {
  const dispatch = useDispatch();
  return useCallback(
    () => dispatch(markAllMailMessageAsRead({ modelId, model })),
    [dispatch, modelId, model],
  );
}
