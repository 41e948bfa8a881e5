import type { DateValue } from './toDate';
import { toUtcDate } from './toUtcDate';

/** The end of the value's day in UTC, which is the start of the next one. */
export const getEndOfDay = (value: DateValue): Date =>
  new Date(toUtcDate(value).setUTCHours(24, 0, 0, 0));
