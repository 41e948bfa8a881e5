import type { TextKey } from '../translations/TextTable';
import type { SelectionDeclaration, SelectionItem } from './TypeObject';

type Row = [key: string, value: SelectionItem['value'], title?: TextKey, color?: string];

/** A selection as rows: its values with their names, titles and theme colours. */
export const declareSelection = (...rows: Row[]): SelectionDeclaration => ({
  content: rows.map(([key, value, title = null, color = null]) => ({ key, value, title, color })),
});
