/*
 * Tests reading texts through the whole chain, from configI18n to the translator: missing keys,
 * placeholders, and the fallback from a regional code to its language and then to English.
 */
import { configI18n } from './configI18n';
import { getTranslations } from './getTranslations';
import { i18nProvider } from './i18nProvider';
import { uncheckedText } from './TextTable';

/**
 * Asks for the translator at each call, because the provider replaces it when texts change.
 */
const t = (key: string, values?: Record<string, unknown>) =>
  i18nProvider.getTranslator().t(uncheckedText(key), values);

// Configures the shared provider again before each test, with a French table that lacks two of the
// English keys.
beforeEach(() => {
  configI18n({
    resources: [
      {
        lng: 'en',
        translationsObject: {
          Greeting: 'Hello {{name}}',
          Version: 'needs {{compatibility.moduleVersion}}',
          OnlyEnglish: 'English',
        },
      },
      { lng: 'fr', translationsObject: { Greeting: 'Bonjour {{name}}' } },
    ],
  });
});

test.each([
  [
    'a missing key gives itself, points and colons included',
    'Step 1: draft.',
    {},
    'Step 1: draft.',
  ],
  ['values are not escaped', 'Greeting', { name: '03/05/2025 & <b>' }, 'Hello 03/05/2025 & <b>'],
  [
    'a placeholder follows a path',
    'Version',
    { compatibility: { moduleVersion: '8.2' } },
    'needs 8.2',
  ],
])('%s', (_case, key, values, text) => {
  expect(t(key, values)).toBe(text);
});

test('a regional code finds the texts of its language, then the English ones', () => {
  i18nProvider.i18n.changeLanguage('fr_FR');
  i18nProvider.i18n.addTexts('fr_FR', { Own: 'Texte' });

  expect([t('Own'), t('Greeting', { name: 'A' }), t('OnlyEnglish')]).toEqual([
    'Texte',
    'Bonjour A',
    'English',
  ]);
  // The English fallback belongs to reading a single key: getTranslations merges only "fr" and
  // "fr_FR", so OnlyEnglish is absent here.
  expect(getTranslations('fr_FR')).toEqual({ Own: 'Texte', Greeting: 'Bonjour {{name}}' });
});
