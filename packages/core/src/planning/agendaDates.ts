import type { TextKey } from '../translations/TextTable';
import { type DateValue, formatTwoNumber, toDate } from '../values/calendar';

/** January is 0. */
export const MONTHS: TextKey[] = [
  'Base_MonthLong_January',
  'Base_MonthLong_February',
  'Base_MonthLong_March',
  'Base_MonthLong_April',
  'Base_MonthLong_May',
  'Base_MonthLong_June',
  'Base_MonthLong_July',
  'Base_MonthLong_August',
  'Base_MonthLong_September',
  'Base_MonthLong_October',
  'Base_MonthLong_November',
  'Base_MonthLong_December',
];

/** Sunday is 0. */
export const DAYS: TextKey[] = [
  'Base_Day_Sun',
  'Base_Day_Mon',
  'Base_Day_Tue',
  'Base_Day_Wed',
  'Base_Day_Thu',
  'Base_Day_Fri',
  'Base_Day_Sat',
];

/** That day's local midnight, some days later; right also where the clocks change. */
export function addDays(value: DateValue, days: number): Date {
  const date = toDate(value);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);
}

export const startOfDay = (value: DateValue): Date => addDays(value, 0);

/** The same day some months away; the last of the month where it has no such day. */
export function addMonths(value: DateValue, months: number): Date {
  const date = startOfDay(value);
  const lastDay = new Date(date.getFullYear(), date.getMonth() + months + 1, 0).getDate();
  return new Date(date.getFullYear(), date.getMonth() + months, Math.min(date.getDate(), lastDay));
}

export function startOfMonth(value: DateValue): Date {
  const date = toDate(value);
  return new Date(date.getFullYear(), date.getMonth(), 1);
}

export function getDayKey(value: DateValue): string {
  const date = toDate(value);
  const month = formatTwoNumber(date.getMonth() + 1);
  return `${date.getFullYear()}-${month}-${formatTwoNumber(date.getDate())}`;
}

/**
 * The middle of the month. Callers load the records from one month before it to one month after it,
 * and a 31st would lead them into the wrong month.
 */
export function getLoadDate(value: DateValue): Date {
  const date = toDate(value);
  return new Date(date.getFullYear(), date.getMonth(), 15);
}

export const isStartOfMonth = (value: DateValue): boolean => toDate(value).getDate() === 1;

/** The month of the day after: a month's title stands on the last day of the month before. */
export const getMonthName = (value: DateValue): TextKey => MONTHS[addDays(value, 1).getMonth()];

export const getShortName = (value: DateValue): TextKey => DAYS[toDate(value).getDay()];
