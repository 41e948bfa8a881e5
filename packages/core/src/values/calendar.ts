import { type DateValue, formatDate, readDate, toDate } from '@yav/ui';

export { type DateValue, formatDate, readDate, toDate };
export const ISODateTimeToDate = (text?: string | null): string | null =>
  text == null ? null : text.split('T')[0];

// The server's clock and the phone's are never quite the same.
const CLOCK_TOLERANCE_MS = 5_000;

/** The milliseconds from start to end, never below 0. */
export function calculateDiff(start?: DateValue | null, end?: DateValue | null): number {
  const startDate = readDate(start);
  if (!startDate) {
    console.warn('the start date value cannot be null');
    return 0;
  }

  const endDate = readDate(end) ?? new Date();
  const difference = endDate.getTime() - startDate.getTime();
  if (difference < -CLOCK_TOLERANCE_MS) {
    console.warn(`Invalid dates: start date: ${startDate}, end date ${endDate}`);
  }
  return Math.max(0, difference);
}

const DAY_MS = 86_400_000;

/** The same clock reading in a zone that never changes its clocks. */
const toSteadyClock = (date: Date) => date.getTime() - date.getTimezoneOffset() * 60_000;

/** The number of days from the first to the second, both counted. */
export const diffDate = (first: Date, second: Date): number =>
  Math.trunc((toSteadyClock(second) - toSteadyClock(first)) / DAY_MS) + 1;

export const formatDateTime = (value: DateValue | null | undefined, pattern: string): string =>
  formatTime(value, formatDate(value, pattern));

export function formatTime(value: DateValue | null | undefined, pattern: string): string {
  const date = readDate(value);
  if (!date) return '';

  return pattern
    .replace('HH', formatTwoNumber(date.getHours()))
    .replace('mm', formatTwoNumber(date.getMinutes()));
}

export const formatTwoNumber = (value?: number | null): string =>
  String(value ?? 0).padStart(2, '0');

/** The local date and time without a zone, as the server takes them. */
export function getDateZonesISOString(value: DateValue): string {
  const date = toDate(value);
  const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(formatTwoNumber);
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(formatTwoNumber);
  const milliseconds = String(date.getMilliseconds()).padStart(3, '0');
  return `${day.join('-')}T${time.join(':')}.${milliseconds}`;
}

/** The end of the value's day in UTC, which is the start of the next one. */
export const getEndOfDay = (value: DateValue): Date =>
  new Date(toUtcDate(value).setUTCHours(24, 0, 0, 0));

/** A day that the next month lacks runs over into the month after. */
export const getNextMonth = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth() + 1, date.getDate());

export const getNowDateZonesISOString = (): string =>
  getDateZonesISOString(new Date().setMilliseconds(0));

/** A day that the previous month lacks runs over into the month after it. */
export const getPreviousMonth = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth() - 1, date.getDate());

/** The start of the value's day in UTC. */
export const getStartOfDay = (value: DateValue): Date =>
  new Date(toUtcDate(value).setUTCHours(0, 0, 0, 0));

export const incrementDate = (date: Date, numberOfDays: number): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + numberOfDays);

const ISO_DATE =
  /^(\d{4})-(\d{2})-(\d{2})(?:[T ](\d{2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?(?:Z|[+-]\d{2}:?\d{2})?)?$/;

function isCalendarDay(year: number, month: number, day: number) {
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
}

/** True for the text of a date or a date and time, as the server writes them. */
export function isDate(value: unknown): value is string {
  const match = typeof value === 'string' ? ISO_DATE.exec(value) : null;
  if (!match) return false;

  const [year, month, day, hours, minutes, seconds] = match
    .slice(1)
    .map((digits) => Number(digits ?? 0));
  return isCalendarDay(year, month, day) && hours < 24 && minutes < 60 && seconds < 60;
}

const DATE_ALONE_LENGTH = 10;

export const isDateTime = (value: unknown): value is string =>
  isDate(value) && value.length > DATE_ALONE_LENGTH;

export const isToday = (value: DateValue): boolean => sameDate(toDate(value), new Date());

export const sameDate = (first: Date, second: Date): boolean =>
  first.getDate() === second.getDate() &&
  first.getMonth() === second.getMonth() &&
  first.getFullYear() === second.getFullYear();

const DATE_ALONE = /^\d{4}-\d{2}-\d{2}$/;

/** For arithmetic on UTC days: a date without a time is that day in UTC as well. */
const toUtcDate = (value: DateValue): Date =>
  typeof value === 'string' && DATE_ALONE.test(value)
    ? new Date(`${value}T00:00:00.000Z`)
    : toDate(value);
