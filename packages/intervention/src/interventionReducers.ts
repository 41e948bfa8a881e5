import type { StatesOf } from '@yav/core';

/** Interventions with their surveys and notes. */
export const interventionReducers = {};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof interventionReducers> {}
}
