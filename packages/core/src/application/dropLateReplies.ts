import type { Middleware } from '@reduxjs/toolkit';
import { logout } from '../session/authSlice';
import type { LooseRecord } from '../values/records';

/**
 * A slow reply may arrive when its user has logged out, and another one in. It must not fill the
 * store that the logout has emptied.
 */
export const dropLateReplies: Middleware = () => {
  const underWay = new Set<string>();

  return (next) => (action) => {
    const { requestId, requestStatus } = (action as LooseRecord | undefined)?.meta ?? {};
    if (requestStatus === 'pending') underWay.add(requestId);
    else if (requestStatus && !underWay.delete(requestId)) return action;
    if (logout.fulfilled.match(action)) underWay.clear();
    return next(action);
  };
};
