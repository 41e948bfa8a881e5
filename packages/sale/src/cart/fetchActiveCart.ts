import { createRecordSearch, type FollowUpContext } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { CartRecord } from './CartRecord';

/** A user works on the first of his carts. */
export const fetchActiveCart = createRecordSearch<CartRecord, { userId?: number | null }>(
  'sale_cart/searchCart',
  {
    model: MODEL.Cart,
    fieldKey: 'sale_cart',
    owner: { userId: 'user.id' },
    isFirstOnly: true,
    action: 'Sale_SliceAction_SearchCart',
  },
);

export const searchCartApi = fetchActiveCart.request;

/** Each change gives the cart another version, which the next one has to name. */
export const readCartAgain = (_: unknown, { dispatch, getState }: FollowUpContext) =>
  dispatch(fetchActiveCart({ userId: getState().auth.userId }));
