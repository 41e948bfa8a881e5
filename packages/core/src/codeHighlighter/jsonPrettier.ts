/**
 * Indents by two spaces; undefined, which has no JSON, gives an empty string.
 */
export const jsonPrettier = (value: unknown): string => JSON.stringify(value, null, 2) ?? '';
