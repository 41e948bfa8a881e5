import type { StatesOf } from '@yav/core';

/** Equipment with its lines and pictures, and what its form chooses from. */
export const equipmentReducers = {};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof equipmentReducers> {}
}
