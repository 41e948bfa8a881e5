/*
 * Puts local hours and minutes into the first "HH" and "mm", leaving other text as it is, such as
 * a date already filled in.
 */
import { formatTwoNumber } from './formatTwoNumber';
import { type DateValue, toDate } from './toDate';

export function formatTime(value: DateValue | null | undefined, pattern: string): string {
  if (value == null || value === '') return '';

  const date = toDate(value);
  return pattern
    .replace('HH', formatTwoNumber(date.getHours()))
    .replace('mm', formatTwoNumber(date.getMinutes()));
}
