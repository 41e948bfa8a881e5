/**
 * Gives the parts between separators: "1.2.3" yields three, null yields undefined.
 */
export function splitInTwo(value: unknown, separator = '.'): string[] | undefined {
  return value == null ? undefined : String(value).split(separator);
}
