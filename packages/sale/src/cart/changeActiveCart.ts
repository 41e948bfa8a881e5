import {
  type Dispatch,
  handlerError,
  isDone,
  SessionQueue,
  type StoreState,
  type TextKey,
  tellNotSaved,
} from '@yav/core';
import type { CartRecord } from './CartRecord';
import { NO_ACTIVE_CART } from './cartApi';
import { changeBeforeOrder } from './cartLineChanges';
import { fetchActiveCart } from './fetchActiveCart';

type Thunk<Result> = (dispatch: Dispatch, getState: () => StoreState, extra: undefined) => Result;

const cartChanges = new SessionQueue();

/**
 * Changes of the cart go out one after the other, each when the cart has been read after the one
 * before: the server refuses an old version. The order of the cart waits for them.
 */
export const inTurn = <Result>(change: Thunk<Promise<Result>>, options?: { isRead: boolean }) => {
  const takeTurn = (dispatch: Dispatch): Promise<Result | undefined> =>
    cartChanges.add(() => dispatch(change), options);
  return options?.isRead ? takeTurn : changeBeforeOrder(takeTurn);
};

/** Changes the user's cart as it is when its turn has come; `action` names that to a user without one. */
export const changeActiveCart = <Result>(
  action: TextKey,
  change: (cart: CartRecord) => Thunk<Promise<Result>>,
) =>
  inTurn(async (dispatch, getState) => {
    const readCart = () => getState().sale_cart.activeCart;
    if (!readCart()) {
      const read = await dispatch(fetchActiveCart({ userId: getState().auth.userId }));
      // Nobody hears of a read without an answer.
      if (fetchActiveCart.fulfilled.match(read) && read.meta.outcome === 'noAnswer') {
        tellNotSaved('Base_NoAnswer');
      }
      if (!isDone(read)) return;
    }
    const cart = readCart();
    if (cart) return dispatch(change(cart));
    handlerError(action, { getState })(NO_ACTIVE_CART);
  });
