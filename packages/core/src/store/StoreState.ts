import type { Reducer } from '@reduxjs/toolkit';

/**
 * The whole store. The core and each module add what they keep there, by the reducers that they
 * hand over: `interface StoreState extends StatesOf<typeof reducers> {}`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: it grows where reducers are gathered.
export interface StoreState {}

export type StatesOf<Reducers> = {
  [Key in keyof Reducers]: Reducers[Key] extends Reducer<infer State, any, any> ? State : never;
};
