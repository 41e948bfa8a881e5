import type { Reducer } from '@reduxjs/toolkit';

/**
 * The whole store. The core and each module add what they keep there, by the reducers that they
 * hand over: `interface StoreState extends StatesOf<typeof reducers> {}`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: it grows where reducers are gathered.
export interface StoreState {}

export type StoreReducer = Reducer<any, any>;

/** The reducers of the store's parts by their keys. */
export type Reducers = Record<string, StoreReducer>;

export type StatesOf<Given> = {
  [Key in keyof Given]: Given[Key] extends Reducer<infer State, any, any> ? State : never;
};
