/*
 * Hands the app's text resources to the shared i18nProvider, with English as the default language.
 */
import type { ResourceList } from './formatResources';
import { i18nProvider } from './i18nProvider';

export const configI18n = ({
  resources,
  defaultLanguage = 'en',
}: {
  resources?: ResourceList;
  defaultLanguage?: string;
}) => i18nProvider.configI18n({ resources, defaultLanguage });
