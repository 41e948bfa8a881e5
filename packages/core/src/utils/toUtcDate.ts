import { type DateValue, toDate } from './toDate';

const DATE_ALONE = /^\d{4}-\d{2}-\d{2}$/;

/** For arithmetic on UTC days: a date without a time is that day in UTC as well. */
export const toUtcDate = (value: DateValue): Date =>
  typeof value === 'string' && DATE_ALONE.test(value)
    ? new Date(`${value}T00:00:00.000Z`)
    : toDate(value);
