import { type Dispatch, isDone, perSession, type StoreState, TapCounter } from '@yav/core';
import { readNumber } from '@yav/ui';
import type { CartLineRecord } from './CartRecord';
import { deleteCartLine, updateCartLine } from './cartLineSlice';

type GetState = () => StoreState;

/** The taps on the quantities of lines. */
export const quantityTaps = new TapCounter();

const getChangesUnderWay = perSession(() => new Set<Promise<unknown>>());

/** For each change but the taps: the order of the cart waits for it. */
export const changeBeforeOrder =
  <Completed>(change: (dispatch: Dispatch, getState: GetState) => Promise<Completed>) =>
  async (dispatch: Dispatch, getState: GetState) => {
    const underWay = getChangesUnderWay();
    const completed = change(dispatch, getState);
    underWay.add(completed);
    try {
      return await completed;
    } finally {
      underWay.delete(completed);
    }
  };

/** Sends and awaits all that the user has changed of the cart. Tells whether all of it has arrived. */
export async function settleCart(): Promise<boolean> {
  const [areTapsSent, ...completed] = await Promise.all([
    quantityTaps.sendAll(),
    ...getChangesUnderWay(),
  ]);
  return areTapsSent && completed.every(isDone);
}

export const getWholeQuantity = ({ qty }: CartLineRecord) => Math.trunc(readNumber(qty));

/** A line as it was read last: the list may have been searched anew, and hold it no longer. */
function getNewest(line: CartLineRecord, getState: GetState): CartLineRecord {
  const { carLineList, cartLine } = getState().sale_cartLine;
  const known = [cartLine, ...carLineList].filter((other) => other?.id === line.id);
  return known.reduce<CartLineRecord>(
    (newest, other) => ((other?.version ?? 0) > (newest.version ?? 0) ? other! : newest),
    line,
  );
}

export const addPieces =
  (line: CartLineRecord, count: number) => (dispatch: Dispatch, getState: GetState) => {
    const cartLine = getNewest(line, getState);
    const qty = getWholeQuantity(cartLine) + count;
    const variantProduct = cartLine.variantProduct ?? undefined;
    return dispatch(updateCartLine({ cartLine, qty, variantProduct }));
  };

/** Gives a line another variant of its product, after the taps on its quantity. */
export const changeVariant = (line: CartLineRecord, variantId: number) =>
  changeBeforeOrder(async (dispatch, getState) => {
    await quantityTaps.send(line.id);
    const cartLine = getNewest(line, getState);
    const variantProduct = { id: variantId };
    return dispatch(updateCartLine({ cartLine, qty: cartLine.qty, variantProduct }));
  });

export const changeQuantity = (cartLine: CartLineRecord, qty: number) =>
  changeBeforeOrder((dispatch) => dispatch(updateCartLine({ cartLine, qty })));

/** The taps on the line go with it. */
export const removeLine = ({ id }: CartLineRecord) =>
  changeBeforeOrder((dispatch) => {
    quantityTaps.drop(id);
    return dispatch(deleteCartLine({ cartLineId: id }));
  });
