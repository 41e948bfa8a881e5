import { type DateValue, formatDate } from '@yav/core';

/** The calendar day that the phone shows, whatever day it is in Greenwich. */
export const getDayText = (date: DateValue) => formatDate(date, 'YYYY-MM-DD');

/** The service takes a date and time in UTC, and keeps the day of it. */
const getDayInUtc = (date: DateValue) => `${getDayText(date)}T00:00:00.000Z`;

export const getPeriod = (startDate: DateValue, endDate?: DateValue | null) => ({
  fromDate: getDayInUtc(startDate),
  toDate: endDate == null ? null : getDayInUtc(endDate),
});
