/** Whether a value isn't worth showing as a text: no text at all, or nothing but white space. */
export function checkNullString(value: unknown): boolean {
  return typeof value !== 'string' || value.trim() === '';
}

export function capitalizeFirstLetter(value: unknown): string {
  return typeof value === 'string' ? value.charAt(0).toUpperCase() + value.slice(1) : '';
}

export function sliceString(text: string, length: number): string {
  return text.length > length ? `${text.slice(0, length - 3)}...` : text;
}

export function splitInTwo(value: unknown, separator = '.'): string[] | undefined {
  return value == null ? undefined : String(value).split(separator);
}

const simplify = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Mark}/gu, '')
    .toLowerCase();

/** Whatever the case and the accents. */
export const containsText = (text: string, part: string): boolean =>
  simplify(text).includes(simplify(part));

/** What stands in place of the entries of an empty list, by the title of its field. */
export function getNoDataText(title?: string, translator?: Translator): string {
  const name = checkNullString(title) ? (translator?.('Base_Data') ?? 'data') : `${title}`;
  const lowerName = name.toLowerCase();
  return translator?.('Base_NoDataAvailable', { title: lowerName }) ?? `No ${lowerName} available.`;
}

/** From a translation key to its text. */
export type Translator = (key: string, values?: Record<string, unknown>) => string;
