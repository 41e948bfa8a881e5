/*
 * Fills a pattern with the local calendar date.
 */
import { formatTwoNumber } from './formatTwoNumber';
import { type DateValue, toDate } from './toDate';

export function formatDate(value: DateValue | null | undefined, pattern: string): string {
  if (value == null || value === '') return '';

  const date = toDate(value);
  // Each replace changes the first match only: "DD/MM/YYYY DD" keeps its last "DD".
  return pattern
    .replace('MM', formatTwoNumber(date.getMonth() + 1))
    .replace('YYYY', String(date.getFullYear()))
    .replace('DD', formatTwoNumber(date.getDate()));
}
