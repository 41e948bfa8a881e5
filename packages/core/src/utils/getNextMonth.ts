/** A day that the next month lacks runs over into the month after. */
export const getNextMonth = (date: Date): Date =>
  new Date(date.getFullYear(), date.getMonth() + 1, date.getDate());
