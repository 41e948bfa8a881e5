import { useFollowedRead, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { inTurn } from './changeActiveCart';
import { fetchActiveCart } from './fetchActiveCart';

/** The user's cart, read whenever the screen comes to the front. */
export function useActiveCart() {
  const userId = useSelector(({ auth }) => auth.userId);
  const cart = useSelector(({ sale_cart }) => sale_cart.activeCart);
  const { isAnswered, hasFailed, refresh } = useFollowedRead(
    useCallback(() => inTurn(fetchActiveCart({ userId }), { isRead: true }), [userId]),
  );
  /** Whether there is one isn't known yet. */
  const isUnknown = !cart && !isAnswered;
  return { cart, isUnknown, hasFailed: !cart && hasFailed, refresh };
}
