import { useDispatch, useReadFailure, useReadInFront, useSelector } from '@yav/core';
import { useCallback, useState } from 'react';
import { inTurn } from './changeActiveCart';
import { fetchActiveCart } from './fetchActiveCart';

/** The user's cart, read whenever the screen comes to the front. */
export function useActiveCart() {
  const dispatch = useDispatch();
  const userId = useSelector(({ auth }) => auth.userId);
  const cart = useSelector(({ sale_cart }) => sale_cart.activeCart);
  const [isAnswered, setIsAnswered] = useState(false);
  const { hasFailed, follow } = useReadFailure();

  const refresh = useCallback(async () => {
    setIsAnswered(false);
    await follow(dispatch(inTurn(fetchActiveCart({ userId }))));
    setIsAnswered(true);
  }, [dispatch, follow, userId]);
  useReadInFront(refresh);

  /** Whether there is one isn't known yet. */
  const isUnknown = !cart && !isAnswered;
  return { cart, isUnknown, hasFailed: !cart && hasFailed, refresh };
}
