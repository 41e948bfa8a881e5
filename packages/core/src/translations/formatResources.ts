export type TranslationTable = Record<string, string>;
/** By language code. */
export type Resources = Record<string, { translation: TranslationTable }>;
export type ResourceList = { lng: string; translationsObject: TranslationTable }[];

export const formatResources = ({ resources }: { resources?: ResourceList }): Resources =>
  Object.fromEntries(
    (resources ?? []).map(({ lng, translationsObject }) => [
      lng,
      { translation: translationsObject },
    ]),
  );
