import type { StatesOf } from '@yav/core';

/** Catalogs, events, job functions, leads, opportunities, tours and their lines. */
export const activityReducers = {};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof activityReducers> {}
}
