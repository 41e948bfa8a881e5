/*
 * Compares local calendar days, so the answer changes at local midnight.
 */
import { sameDate } from './sameDate';
import { type DateValue, toDate } from './toDate';

export const isToday = (value: DateValue): boolean => sameDate(toDate(value), new Date());
