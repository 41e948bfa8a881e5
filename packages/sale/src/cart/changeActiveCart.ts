import { type Dispatch, isDone, type StoreState } from '@yav/core';
import type { CartRecord } from './CartRecord';
import { fetchActiveCart } from './fetchActiveCart';

type Thunk<Result> = (dispatch: Dispatch, getState: () => StoreState, extra: undefined) => Result;

let last: Promise<unknown> = Promise.resolve();

/**
 * Changes of the cart go out one after the other, each when the cart has been read after the one
 * before: the server refuses an old version.
 */
export const inTurn =
  <Result>(change: Thunk<Promise<Result>>): Thunk<Promise<Result | undefined>> =>
  (dispatch, getState) => {
    const { userId } = getState().auth;
    const run = last.then(() =>
      // Whoever has logged in meanwhile has a cart of his own.
      getState().auth.userId === userId ? dispatch(change) : undefined,
    );
    last = run.catch(() => {});
    return run;
  };

/** Changes the cart as it is when its turn has come; there may be none. */
export const changeActiveCart = <Result>(
  change: (cart: CartRecord | null) => Thunk<Promise<Result>>,
) =>
  inTurn(async (dispatch, getState) => {
    const readCart = () => getState().sale_cart.activeCart;
    if (!readCart()) {
      const read = await dispatch(fetchActiveCart({ userId: getState().auth.userId }));
      if (!isDone(read)) return;
    }
    return dispatch(change(readCart()));
  });
