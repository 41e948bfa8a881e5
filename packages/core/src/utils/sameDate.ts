/**
 * Compares local calendar days; the time of day plays no part.
 */
export const sameDate = (first: Date, second: Date): boolean =>
  first.getDate() === second.getDate() &&
  first.getMonth() === second.getMonth() &&
  first.getFullYear() === second.getFullYear();
