import { useSyncExternalStore } from 'react';
import { i18nProvider, type TextTranslator } from './i18nProvider';

export type { TextTranslator };

/** The texts of the current language; the caller renders again when texts are added, too. */
export function useTranslator(): TextTranslator {
  useSyncExternalStore(i18nProvider.subscribe, i18nProvider.getChanges);
  return i18nProvider.getTranslator();
}
