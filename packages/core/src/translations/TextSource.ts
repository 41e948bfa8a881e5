import type { TranslationTable } from './formatResources';

/** The texts of a language, or what makes them when somebody first reads that language. */
export type TextSource = TranslationTable | (() => TranslationTable);

export const readTexts = (source: TextSource | undefined): TranslationTable | undefined =>
  typeof source === 'function' ? source() : source;
