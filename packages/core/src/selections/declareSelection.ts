/*
 * Turns short row tuples into a selection declaration. The type carries the key of each row along,
 * so the names of the values stay known to the compiler.
 */
import type { TextKey } from '../translations/TextTable';
import type { SelectionDeclaration, SelectionItem } from './TypeObject';

export type SelectionRow = readonly [
  key: string,
  value: SelectionItem['value'],
  title?: TextKey,
  color?: string,
];

/**
 * Literal types are widened: a row `['Draft', 1]` gives `Draft: number`, not `Draft: 1`.
 */
type Widened<Value> = Value extends number ? number : Value extends string ? string : boolean;

type ValuesOf<Rows extends readonly SelectionRow[]> = {
  [Row in Rows[number] as Row[0]]: Widened<Row[1]>;
};

/** A selection as rows: its values with their names, titles and theme colours. */
export const declareSelection = <const Rows extends readonly SelectionRow[]>(
  ...rows: Rows
): SelectionDeclaration<ValuesOf<Rows>> => ({
  content: rows.map(([key, value, title = null, color = null]) => ({ key, value, title, color })),
});
