import type { LooseRecord } from '../values/records';
import type { StoreState } from './StoreState';

/** The part of the store that a table names by its key. */
export const getSlice = (state: StoreState, storeKey: string): LooseRecord =>
  (state as LooseRecord)[storeKey];
