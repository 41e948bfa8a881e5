import type { Resource } from 'i18next';

export type TranslationTable = Record<string, string>;
export type ResourceList = { lng: string; translationsObject: TranslationTable }[];

export const formatResources = ({ resources }: { resources?: ResourceList }): Resource =>
  Object.fromEntries(
    (resources ?? []).map(({ lng, translationsObject }) => [
      lng,
      { translation: translationsObject },
    ]),
  );
