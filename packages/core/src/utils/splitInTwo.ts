/** Every piece between separators: the name tells only the usual case, a decimal number. */
export const splitInTwo = (value: unknown, separator = '.'): string[] | null =>
  value == null ? null : String(value).split(separator);
