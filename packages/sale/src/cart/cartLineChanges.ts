import { type Dispatch, type StoreState, TapCounter } from '@yav/core';
import type { CartLineRecord } from './CartRecord';
import { updateCartLine } from './cartLineSlice';

type GetState = () => StoreState;

/** The taps on the quantities of lines. */
export const quantityTaps = new TapCounter();

export const getWholeQuantity = ({ qty }: CartLineRecord) => Math.trunc(Number(qty ?? 0));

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
export const changeVariant =
  (line: CartLineRecord, variantId: number) => async (dispatch: Dispatch, getState: GetState) => {
    await quantityTaps.send(line.id);
    const cartLine = getNewest(line, getState);
    const variantProduct = { id: variantId };
    return dispatch(updateCartLine({ cartLine, qty: cartLine.qty, variantProduct }));
  };
