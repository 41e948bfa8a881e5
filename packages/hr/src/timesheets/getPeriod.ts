import { type DateValue, formatDate } from '@yav/core';

/** The calendar day that the phone shows, whatever day it is in Greenwich. */
export const getDayText = (date?: DateValue | null) => formatDate(date, 'YYYY-MM-DD');

/**
 * The service takes a date and time, and keeps the day of it: in UTC, or where the server stands.
 * Noon is the same day in both.
 */
const getNoon = (date: DateValue) => `${getDayText(date)}T12:00:00.000Z`;

export const getPeriod = (startDate: DateValue, endDate?: DateValue | null) => ({
  fromDate: getNoon(startDate),
  toDate: endDate == null ? null : getNoon(endDate),
});
