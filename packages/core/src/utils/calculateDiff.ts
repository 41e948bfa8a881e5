import { type DateValue, toDate } from './toDate';

// The server's clock and the phone's are never quite the same.
const CLOCK_TOLERANCE_MS = 5_000;

/** The milliseconds from start to end, never below 0. */
export function calculateDiff(start?: DateValue | null, end?: DateValue | null): number {
  if (start == null) {
    console.warn('the start date value cannot be null');
    return 0;
  }

  const startDate = toDate(start);
  const endDate = end == null ? new Date() : toDate(end);
  const difference = endDate.getTime() - startDate.getTime();
  if (difference < -CLOCK_TOLERANCE_MS) {
    console.warn(`Invalid dates: start date: ${startDate}, end date ${endDate}`);
  }
  return Math.max(0, difference);
}
