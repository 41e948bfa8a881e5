/** A day that the previous month lacks runs over into the month after it. */
export const getPreviousMonth = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth() - 1, date.getDate());
