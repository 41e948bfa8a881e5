import { stringNoAccent } from './stringNoAccent';

const toPlainText = (text: string) => stringNoAccent(text).toLowerCase();

/** A loose match: of two texts, the first has to contain the second, whatever case and accents. */
export function areObjectsEquals(first: unknown, second: unknown): boolean {
  if (first == null || second == null || typeof first !== typeof second) return false;
  if (typeof first === 'string' && typeof second === 'string') {
    return toPlainText(first).includes(toPlainText(second));
  }
  return JSON.stringify(first) === JSON.stringify(second);
}
