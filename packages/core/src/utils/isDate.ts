const ISO_DATE =
  /^(\d{4})-(\d{2})-(\d{2})(?:[T ](\d{2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?(?:Z|[+-]\d{2}:?\d{2})?)?$/;

function isCalendarDay(year: number, month: number, day: number) {
  const date = new Date(Date.UTC(year, month - 1, day));
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day;
}

/** True for the text of a date or a date and time, as the server writes them. */
export function isDate(value: unknown): value is string {
  const match = typeof value === 'string' ? ISO_DATE.exec(value) : null;
  if (!match) return false;

  const [year, month, day, hours, minutes, seconds] = match
    .slice(1)
    .map((digits) => Number(digits ?? 0));
  return isCalendarDay(year, month, day) && hours < 24 && minutes < 60 && seconds < 60;
}
