/**
 * Date carries days past a month's end; the time of day is dropped.
 */
export const incrementDate = (date: Date, numberOfDays: number): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + numberOfDays);
