/*
 * Writes dates with translated day and month names. The names come from text keys built out of
 * fixed English abbreviations, so the translator alone decides what the user reads.
 * getFullDateItems gives the parts, and getFullDateText joins them into one line.
 */
import { type DateValue, readDate } from '../values/calendar';
import type { TextTranslator } from './i18nProvider';

/**
 * Sunday comes first because getDay() counts from it: a Thursday is 4 and gives the key
 * Base_Day_Thu.
 */
const DAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'] as const;

export const getDay = (date: Date, translator: Pick<TextTranslator, 't'>): string =>
  translator.t(`Base_Day_${DAYS[date.getDay()]}`);

export type FullDateItems = { day: string; date: number; month: string; year: number };

export function getFullDateItems(
  value: DateValue | null | undefined,
  translator: Pick<TextTranslator, 't'>,
): FullDateItems | null {
  const date = readDate(value);
  // A value that gives no date yields null here, which getFullDateText turns into an empty text.
  if (!date) return null;

  return {
    day: getDay(date, translator),
    date: date.getDate(),
    month: getMonth(date, translator),
    year: date.getFullYear(),
  };
}

/** As a screen reader says it: "Thu 5 Feb 2026". */
export function getFullDateText(date: DateValue, translator: Pick<TextTranslator, 't'>): string {
  const items = getFullDateItems(date, translator);
  return items ? `${items.day} ${items.date} ${items.month} ${items.year}` : '';
}

/**
 * In the order of getMonth(), which counts from 0: February is 1 and gives Base_Month_Feb.
 */
const MONTHS = [
  'Jan',
  'Feb',
  'Mar',
  'Apr',
  'May',
  'Jun',
  'Jul',
  'Aug',
  'Sep',
  'Oct',
  'Nov',
  'Dec',
] as const;

export const getMonth = (date: Date, translator: Pick<TextTranslator, 't'>): string =>
  translator.t(`Base_Month_${MONTHS[date.getMonth()]}`);
