import type { StatesOf } from '@yav/core';

export const timeReducers = {};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof timeReducers> {}
}
