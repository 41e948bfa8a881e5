/** What a typed text is matched against. */
export const quality_searchFields: Record<string, string[]> = {
  quality_controlEntry: ['entryDateTime'],
};
