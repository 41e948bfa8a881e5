import type { TranslationTable } from './formatResources';
import { i18nProvider } from './i18nProvider';

/** Every text of a language; "fr_FR" stands on the texts shipped as "fr". */
export function getTranslations(languageCode: string): TranslationTable {
  const [language] = languageCode.split(/[-_]/);
  const { i18n } = i18nProvider;
  return {
    ...i18n.getTexts(language),
    ...i18n.getTexts(languageCode),
  };
}
