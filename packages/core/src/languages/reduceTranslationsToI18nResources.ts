import type { TranslationTable } from '../translations/formatResources';
import type { ServerTranslation } from './fetchTranslation';

/** An entry that nobody has translated yet must not hide the text that the app ships. */
export const reduceTranslationsToI18nResources = (list: ServerTranslation[]): TranslationTable =>
  Object.fromEntries(list.filter(({ value }) => value).map(({ key, value }) => [key, value!]));
