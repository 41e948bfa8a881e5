import { checkNullString } from './checkNullString';
import type { Translator } from './Translator';

/** What stands in place of the entries of an empty list, by the title of its field. */
export function getNoDataText(title?: string, translator?: Translator): string {
  const name = checkNullString(title) ? (translator?.('Base_Data') ?? 'data') : `${title}`;
  const lowerName = name.toLowerCase();
  return translator?.('Base_NoDataAvailable', { title: lowerName }) ?? `No ${lowerName} available.`;
}
