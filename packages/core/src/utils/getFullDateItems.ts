/*
 * Splits a value into its local date parts, with the names of day and month from the translator
 * and the other two as numbers. Without a value there are no parts, but null.
 */
import type { TextTranslator } from '../translations/i18nProvider';
import { getDay } from './getDay';
import { getMonth } from './getMonth';
import { type DateValue, toDate } from './toDate';

export type FullDateItems = { day: string; date: number; month: string; year: number };

export function getFullDateItems(
  value: DateValue | null | undefined,
  translator: Pick<TextTranslator, 't'>,
): FullDateItems | null {
  if (value == null || value === '') return null;

  const date = toDate(value);
  return {
    day: getDay(date, translator),
    date: date.getDate(),
    month: getMonth(date, translator),
    year: date.getFullYear(),
  };
}
