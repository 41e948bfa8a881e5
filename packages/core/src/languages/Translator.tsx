import { useEffect, useRef } from 'react';
import { storage } from '../storage/storage';
import { useSelector } from '../store/useSelector';
import { noteLanguageChange } from '../translations/answerLanguage';
import { i18nProvider } from '../translations/i18nProvider';
import { fetchTranslation } from './fetchTranslation';
import { reduceTranslationsToI18nResources } from './reduceTranslationsToI18nResources';
import { selectLanguage } from './selectLanguage';

const storageKey = (code: string) => `language.${code}`;

const addTexts = (code: string, texts: Record<string, string>) =>
  i18nProvider.i18n.addTexts(code, texts);

function loadStoredTexts(code: string) {
  const texts = storage.getItem<Record<string, string>>(storageKey(code));
  if (texts && typeof texts === 'object') addTexts(code, texts);
}

async function fetchServerTexts(code: string) {
  const translations = await fetchTranslation(code);
  if (!Array.isArray(translations)) return;

  const texts = reduceTranslationsToI18nResources(translations);
  addTexts(code, texts);
  // Without the texts that the app ships: they would hide those of its next version for ever.
  storage.setItem(storageKey(code), texts);
}

const loadCurrentLanguage = () => loadStoredTexts(i18nProvider.i18n.language);

/** Puts the app into the logged user's language. Draws nothing. */
export function Translator() {
  const { localization } = useSelector(selectLanguage);
  /** The user's own; before the login is read, the server may well answer in another. */
  const spoken = useRef<string | undefined>(undefined);

  useEffect(() => {
    i18nProvider.i18n.on('initialized', loadCurrentLanguage);
    return () => i18nProvider.i18n.off('initialized', loadCurrentLanguage);
  }, []);

  useEffect(() => {
    const before = spoken.current;
    spoken.current = localization;
    if (!localization) return;
    loadStoredTexts(localization);
    void fetchServerTexts(localization);
    i18nProvider.i18n.changeLanguage(localization);
    if (before && before !== localization) noteLanguageChange();
  }, [localization]);

  return null;
}
