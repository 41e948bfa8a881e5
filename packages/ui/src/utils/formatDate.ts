const DATE_ONLY = /^(\d{4})-(\d{2})-(\d{2})$/;

// A date without a time is that day on the phone's calendar. The platform would read midnight UTC,
// which is the day before west of Greenwich.
function toDate(value: string | number | Date): Date {
  const parts = typeof value === 'string' ? DATE_ONLY.exec(value) : null;
  return parts == null
    ? new Date(value)
    : new Date(Number(parts[1]), Number(parts[2]) - 1, Number(parts[3]));
}

export function formatDate(value: string | number | Date, pattern: string): string {
  const date = toDate(value);
  return pattern
    .replace('MM', String(date.getMonth() + 1).padStart(2, '0'))
    .replace('YYYY', String(date.getFullYear()))
    .replace('DD', String(date.getDate()).padStart(2, '0'));
}
