/** The time on this machine's clock, without a zone. */
export const localTime = (date: Date): string =>
  new Date(date.getTime() - date.getTimezoneOffset() * 60_000).toISOString().slice(0, -1);

/** The calendar day so many days from today, as users here count them: the sample data never grows old. */
export function day(offset: number): string {
  const date = new Date();
  date.setDate(date.getDate() + offset);
  return localTime(date).slice(0, 10);
}

export const moment = (offset: number, time = '08:30'): string =>
  new Date(`${day(offset)}T${time}`).toISOString();
