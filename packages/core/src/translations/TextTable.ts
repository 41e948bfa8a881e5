import type { en } from './en';

/**
 * The keys of the app's texts. A module adds its own beside its English texts, by
 * `declare module '@yav/core' { interface TextTable extends Record<keyof typeof en, string> {} }`.
 */
export interface TextTable extends Record<keyof typeof en, string> {}

declare const isUnchecked: unique symbol;
export type UncheckedText = string & { [isUnchecked]: 'text' };

export type TextKey = keyof TextTable | UncheckedText;

/** For a text or key that only the running app knows: the server's titles, for one. */
export const uncheckedText = (text: string) => text as UncheckedText;

type Values = Record<string, unknown>;

/** From a key to its text. The second form lets the kit take it, which knows no keys. */
export type Translate = {
  (key: TextKey, values?: Values): string;
  <Key extends TextKey>(key: Key, values?: Values): string;
};
