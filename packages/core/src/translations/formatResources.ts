/*
 * Turns the list of texts per language into a record by language code, the form in which
 * i18nProvider keeps them.
 */
import type { TextSource } from './TextSource';

export type TranslationTable = Record<string, string>;
/** By language code. */
export type Resources = Record<string, { translation: TextSource }>;
export type ResourceList = { lng: string; translationsObject: TextSource }[];

/**
 * A source that is a function is passed on uncalled. If a language is listed twice, the later
 * entry replaces the earlier one whole.
 */
export const formatResources = ({ resources }: { resources?: ResourceList }): Resources =>
  Object.fromEntries(
    (resources ?? []).map(({ lng, translationsObject }) => [
      lng,
      { translation: translationsObject },
    ]),
  );
