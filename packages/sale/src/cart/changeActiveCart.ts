import {
  type Dispatch,
  handlerError,
  i18nProvider,
  isDone,
  SessionQueue,
  type StoreState,
  showDeviceToast,
  type TextKey,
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

/** Nobody hears of a read without an answer, but this user believes that his change is saved. */
function tellNothingSaved() {
  const { i18n } = i18nProvider;
  showDeviceToast('error', i18n.t('Base_NoAnswer'), i18n.t('Auth_EntryNotSaved'));
}

/** Changes the user's cart as it is when its turn has come; `action` names that to a user without one. */
export const changeActiveCart = <Result>(
  action: TextKey,
  change: (cart: CartRecord) => Thunk<Promise<Result>>,
) =>
  inTurn(async (dispatch, getState) => {
    const readCart = () => getState().sale_cart.activeCart;
    if (!readCart()) {
      const read = await dispatch(fetchActiveCart({ userId: getState().auth.userId }));
      if (fetchActiveCart.fulfilled.match(read) && read.meta.outcome === 'noAnswer') {
        tellNothingSaved();
      }
      if (!isDone(read)) return;
    }
    const cart = readCart();
    if (cart) return dispatch(change(cart));
    handlerError(action, { getState })(NO_ACTIVE_CART);
  });
