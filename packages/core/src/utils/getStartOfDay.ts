import type { DateValue } from './toDate';
import { toUtcDate } from './toUtcDate';

/** The start of the value's day in UTC. */
export const getStartOfDay = (value: DateValue): Date =>
  new Date(toUtcDate(value).setUTCHours(0, 0, 0, 0));
