import { type StoreState, type UserRecord, useSelector } from '@yav/core';

const UNREAD: UserRecord = {};

/**
 * The record of the logged user, for rights and defaults; empty until it is read. It never names
 * whose records a search is for: `auth.userId` does, from the login on.
 */
export const getOwnUser = ({ auth, user }: StoreState): UserRecord =>
  user.user.id === auth.userId ? user.user : UNREAD;

export const useOwnUser = () => useSelector(getOwnUser);
