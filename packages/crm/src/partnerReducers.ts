import type { StatesOf } from '@yav/core';

/** Clients, contacts, prospects, and partners of any of these kinds. */
export const partnerReducers = {};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof partnerReducers> {}
}
