const dayLength = 86_400_000;

/** The calendar day so many days from today: the sample data never grows old. */
export function day(offset: number): string {
  return new Date(Date.now() + offset * dayLength).toISOString().slice(0, 10);
}

export const moment = (offset: number, time = '08:30'): string => `${day(offset)}T${time}:00.000Z`;
