const DAYS_PER_WEEK = 7;

/** The days of the weeks that hold a month, from Monday on; those of other months are null. */
export function getMonthDays(year: number, month: number): (number | null)[] {
  const daysBefore = (new Date(year, month, 1).getDay() + DAYS_PER_WEEK - 1) % DAYS_PER_WEEK;
  const count = new Date(year, month + 1, 0).getDate();
  const cells = Math.ceil((daysBefore + count) / DAYS_PER_WEEK) * DAYS_PER_WEEK;
  return Array.from({ length: cells }, (_, index) => {
    const day = index - daysBefore + 1;
    return day >= 1 && day <= count ? day : null;
  });
}
