/** A date object, milliseconds since the Unix epoch, or an ISO 8601 text. */
export type DateValue = Date | number | string;

const DATE_ONLY = /^(\d{4})-(\d{2})-(\d{2})$/;
const SPACE_BEFORE_TIME = /^(\d{4}-\d{2}-\d{2}) /;

// A date without a time is that day on the phone's calendar. The platform would read midnight UTC,
// which is the day before west of Greenwich.
export function toDate(value: DateValue): Date {
  const parts = typeof value === 'string' ? DATE_ONLY.exec(value) : null;
  if (parts != null) {
    return new Date(Number(parts[1]), Number(parts[2]) - 1, Number(parts[3]));
  }
  return new Date(typeof value === 'string' ? value.replace(SPACE_BEFORE_TIME, '$1T') : value);
}

/** The moment that a value tells; null where there is none, also for a text that is no date. */
export function readDate(value: DateValue | null | undefined): Date | null {
  if (value == null || value === '') return null;
  const date = toDate(value);
  return Number.isNaN(date.getTime()) ? null : date;
}

const toTwoDigits = (value: number) => String(value).padStart(2, '0');

/** Writes "DD", "MM" and "YYYY" of the pattern; nothing for a missing date. */
export function formatDate(value: DateValue | null | undefined, pattern: string): string {
  const date = readDate(value);
  if (!date) return '';
  return pattern
    .replace('MM', toTwoDigits(date.getMonth() + 1))
    .replace('YYYY', String(date.getFullYear()))
    .replace('DD', toTwoDigits(date.getDate()));
}
