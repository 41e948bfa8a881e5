import { useSyncExternalStore } from 'react';
import { i18nProvider, type TextTranslator } from './i18nProvider';

export type { TextTranslator };

/** The texts of the current language; the caller renders again when they change. */
export function useTranslator(): TextTranslator {
  return useSyncExternalStore(i18nProvider.subscribe, i18nProvider.getTranslator);
}
