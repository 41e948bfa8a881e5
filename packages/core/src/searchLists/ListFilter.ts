import type { ComponentType } from 'react';
import type { StoreState } from '../store/StoreState';
import type { ServerRecord } from '../values/records';

export type FilterFieldProps<Value> = { value: Value; onChange: (value: Value) => void };

/** Above the search bar; right below it; in the part that folds; as the last row, always there. */
type FilterSpot = 'top' | 'fixed' | 'folded' | 'chips';

/** One way to narrow a list. `listFilters` makes the usual ones. */
export type ListFilter<Value = any, T = any> = {
  /** The argument of the search that takes the value. */
  argument: string;
  Field: ComponentType<FilterFieldProps<Value> & any>;
  /** What the field takes beside its value; must keep its identity. */
  props?: object;
  spot?: FilterSpot;
  /** What is chosen when the screen opens. */
  start?: Value | ((state: StoreState) => Value);
  /** In place of the value under the argument's name. */
  getArguments?: (value: Value, userId: number | null | undefined) => object;
  /** Chooses among the rows that are loaded, in place of the server. */
  isShown?: (row: T, value: Value, owner: ServerRecord | undefined) => boolean;
  /** Its share of the width, where it stands in a row with others; 1 if absent. */
  width?: number;
};
