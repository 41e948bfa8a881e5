/*
 * The text with its date filled in serves as the pattern for formatTime, which adds the time.
 */
import { formatDate } from './formatDate';
import { formatTime } from './formatTime';
import type { DateValue } from './toDate';

export const formatDateTime = (value: DateValue | null | undefined, pattern: string): string =>
  formatTime(value, formatDate(value, pattern));
