const dayLength = 7;

/** In each unit that people may log their time in: what an hour is worth, and the unit's name. */
const units: Record<string, { perHour: number; title: string }> = {
  hours: { perHour: 1, title: 'Hours' },
  days: { perHour: 1 / dayLength, title: 'Days' },
  minutes: { perHour: 60, title: 'Minutes' },
};

const unitOf = (preference: unknown) => units[String(preference)] ?? units.hours;

export const roundHours = (hours: number): number => Math.round(hours * 100) / 100;

export const inUnit = (hours: number, preference: unknown): number =>
  roundHours(hours * unitOf(preference).perHour);

export const unitTitle = (preference: unknown): string => unitOf(preference).title;

export const sumOfHours = (lines: Array<{ [field: string]: unknown }>): number =>
  roundHours(lines.reduce((sum, line) => sum + Number(line.hoursDuration ?? 0), 0));

/** The Monday and the Sunday of a day's week. */
export function weekOf(date: string): { fromDate: string; toDate: string } {
  const shifted = (days: number) => {
    const other = new Date(date);
    other.setUTCDate(other.getUTCDate() + days);
    return other.toISOString().slice(0, 10);
  };
  const fromMonday = (new Date(date).getUTCDay() + 6) % 7;
  return { fromDate: shifted(-fromMonday), toDate: shifted(6 - fromMonday) };
}
