import { type Dispatch, isDone, type StoreState } from '@yav/core';
import type { CartLineRecord } from './CartRecord';
import { cartLineReducer, type QuantityStep, updateCartLine } from './cartLineSlice';

type GetState = () => StoreState;

const { setQuantityStep, forgetQuantityStep } = cartLineReducer.actions;

/** Quick taps become one change. */
const PAUSE_MS = 2000;

const timers = new Map<number, ReturnType<typeof setTimeout>>();
const underWay = new Map<number, Promise<boolean>>();

/** The whole quantity of a line with the user's last taps. */
export function getSteppedQuantity(line: CartLineRecord, step?: QuantityStep): number {
  // What was sent counts until the line is read again, which its version tells.
  const isSent = step?.sent !== undefined && step.sent.version === line.version;
  const qty = isSent ? step.sent!.qty : Math.trunc(Number(line.qty ?? 0));
  return qty + (step?.waiting ?? 0);
}

/** A line as it was read last: the list may have been searched anew, and hold it no longer. */
function getNewest(line: CartLineRecord, getState: GetState): CartLineRecord {
  const { carLineList, cartLine } = getState().sale_cartLine;
  const known = [cartLine, ...carLineList].filter((other) => other?.id === line.id);
  return known.reduce<CartLineRecord>(
    (newest, other) => ((other?.version ?? 0) > (newest.version ?? 0) ? other! : newest),
    line,
  );
}

function stopTimer(lineId: number) {
  clearTimeout(timers.get(lineId));
  timers.delete(lineId);
}

const writeStep = (lineId: number) => async (dispatch: Dispatch, getState: GetState) => {
  const step = getState().sale_cartLine.quantitySteps[lineId];
  if (!step?.waiting) return true;

  const line = getNewest(step.line, getState);
  const qty = getSteppedQuantity(line, step);
  dispatch(setQuantityStep({ line, waiting: 0, sent: { qty, version: line.version } }));
  const variantProduct = line.variantProduct ?? undefined;
  const isWritten = isDone(await dispatch(updateCartLine({ cartLine: line, qty, variantProduct })));
  const later = getState().sale_cartLine.quantitySteps[lineId];
  if (!isWritten && later) dispatch(setQuantityStep({ ...later, sent: undefined }));
  return isWritten;
};

/** Sends the taps that wait, after those that are on their way. Tells whether all have arrived. */
export const sendQuantityStep =
  (lineId: number) =>
  (dispatch: Dispatch): Promise<boolean> => {
    stopTimer(lineId);
    const before = underWay.get(lineId) ?? Promise.resolve(true);
    const run = before
      .then(async (isSent) => (await dispatch(writeStep(lineId))) && isSent)
      .finally(() => {
        if (underWay.get(lineId) === run) underWay.delete(lineId);
      });
    underWay.set(lineId, run);
    return run;
  };

export const sendAllQuantitySteps = () => async (dispatch: Dispatch) => {
  const lineIds = new Set([...timers.keys(), ...underWay.keys()]);
  const sent = await Promise.all([...lineIds].map((lineId) => dispatch(sendQuantityStep(lineId))));
  return !sent.includes(false);
};

export const changeQuantity =
  (line: CartLineRecord, change: number) => (dispatch: Dispatch, getState: GetState) => {
    const step = getState().sale_cartLine.quantitySteps[line.id];
    const waiting = (step?.waiting ?? 0) + change;
    dispatch(setQuantityStep({ line, waiting, sent: step?.sent }));
    stopTimer(line.id);
    if (waiting === 0) return;
    timers.set(
      line.id,
      setTimeout(() => dispatch(sendQuantityStep(line.id)), PAUSE_MS),
    );
  };

/** The line is removed. */
export const dropQuantityStep = (lineId: number) => (dispatch: Dispatch) => {
  stopTimer(lineId);
  dispatch(forgetQuantityStep(lineId));
};

/** The cart is emptied. */
export const dropAllQuantitySteps = () => (dispatch: Dispatch) => {
  for (const lineId of timers.keys()) dispatch(dropQuantityStep(lineId));
};

/** Gives a line another variant of its product, after the taps on its quantity. */
export const changeVariant =
  (line: CartLineRecord, variantId: number) => async (dispatch: Dispatch, getState: GetState) => {
    await dispatch(sendQuantityStep(line.id));
    const cartLine = getNewest(line, getState);
    const variantProduct = { id: variantId };
    return dispatch(updateCartLine({ cartLine, qty: cartLine.qty, variantProduct }));
  };
