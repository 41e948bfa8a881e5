import type { Dispatch, Middleware, UnknownAction } from '@reduxjs/toolkit';
import { watchSession } from '../server/openSession';
import type { LooseRecord } from '../values/records';

/** As a server action completes whose session has ended. */
const ENDED = { type: 'session/ended', payload: undefined, meta: { outcome: 'tooLate' } };

/**
 * A dispatch that does nothing more once the session open now has ended: what was waiting in it must
 * neither be sent nor shown as the next user's.
 */
export function bindToSession(dispatch: Dispatch): Dispatch {
  const isSameSession = watchSession();
  return ((action: UnknownAction | (() => unknown)) => {
    // How a request ends is for the store to judge: a logout, too, tells its own end.
    const isEndOfRequest = (action as LooseRecord).meta?.requestStatus !== undefined;
    if (isSameSession() || isEndOfRequest) return dispatch(action as UnknownAction);
    return typeof action === 'function' ? Promise.resolve(ENDED) : action;
  }) as Dispatch;
}

/** Whatever an action dispatches, also after a wait, belongs to the session in which it began. */
export const endActionsWithSession: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) =>
    typeof action === 'function'
      ? action(bindToSession(dispatch), getState, undefined)
      : next(action);
