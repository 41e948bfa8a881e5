import type { TextKey } from '../translations/TextTable';

export type SelectionItem = {
  /** The name by which code calls the item; absent on items that only the server lists. */
  key?: string;
  value: number | string | boolean;
  title?: TextKey | null;
  /** The name of a colour entry of the theme. */
  color?: string | null;
  order?: number | null;
};

/** `Values` has the value of each item by its code name. */
export type SelectionDeclaration<Values = unknown> = {
  content: SelectionItem[];
  /** The server lists the items; the declared ones only complete them. */
  useWebContent?: boolean;
  /** How a later module's declaration of the field is merged into an earlier one. */
  overrideMethod?: 'rewrite' | 'add';
  /** For the compiler alone. */
  values?: Values;
};

/** A module's declaration of the selections of one server model. */
export type TypeObject = {
  modelName: string;
  /** Names a set of its own for the model. */
  specificKey?: string;
  fields: Readonly<Record<string, SelectionDeclaration>>;
};
