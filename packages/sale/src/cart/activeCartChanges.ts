import type { Dispatch } from '@yav/core';
import type { CartUpdate } from './cartApi';
import { quantityTaps, settleCart } from './cartLineChanges';
import { addCartLine } from './cartLineSlice';
import { emptyCart, updateCart, validateCart } from './cartSlice';
import { changeActiveCart, inTurn } from './changeActiveCart';

export const addToActiveCart = (line: { productId: number; qty: number }) =>
  changeActiveCart('Sale_SliceAction_AddProductToActiveCart', ({ id, version }) =>
    addCartLine({ cartId: id, cartVersion: version, ...line }),
  );

/** The cart once all changes that are under way have been answered. */
export const awaitActiveCart = () =>
  inTurn(async (_dispatch, getState) => getState().sale_cart.activeCart, { isRead: true });

/** Completes with the cart as it then is. */
export const updateActiveCart = (change: Pick<CartUpdate, 'companyId' | 'partnerId'>) =>
  changeActiveCart('Sale_SliceAction_UpdateCart', ({ id, version }) =>
    updateCart({ cartId: id, cartVersion: version, ...change }),
  );

export const emptyActiveCart = () => (dispatch: Dispatch) => {
  quantityTaps.dropAll();
  return dispatch(
    changeActiveCart('Sale_SliceAction_EmptyCart', ({ id, version }) => emptyCart({ id, version })),
  );
};

/** Makes a quotation of the cart as the user sees it. */
export const orderActiveCart = () => async (dispatch: Dispatch) => {
  if (!(await settleCart())) return;
  return dispatch(
    changeActiveCart('Sale_SliceAction_ValidateCart', ({ id, version }) =>
      validateCart({ id, version }),
    ),
  );
};
