import type { TextTranslator } from '../translations/i18nProvider';
import { formatTime, toDate } from '../values/calendar';
import type { LooseRecord } from '../values/records';
import { addDays, addMonths, getDayKey, isStartOfMonth, startOfDay } from './agendaDates';

/** Stands for the open end of a record that lasts longer than the day. */
export const EMPTY_TIME = '-';

const MONTH_TITLE = 'startOfMonth';
const ENTRY_HEIGHT = 80;

/** A record with the time that it takes. With one date alone, that is its time. */
export type AgendaItem = {
  id: number | string;
  startDate?: string | null;
  endDate?: string | null;
  data?: LooseRecord;
};

/** What a record shows on one day. */
export type AgendaDayItem = {
  id: string;
  date: string;
  startHour?: string;
  endHour?: string;
  isFullDayEvent?: boolean;
  data?: LooseRecord;
};

export type AgendaEntry = { name: string; height?: number; day: string };
export type AgendaSchedule = Record<string, AgendaEntry[]>;

function splitIntoDays({ id, data, ...dates }: AgendaItem, timeFormat: string): AgendaDayItem[] {
  const startDate = dates.startDate || dates.endDate;
  const endDate = dates.endDate || startDate;
  if (!startDate || !endDate) return [];

  const startHour = formatTime(startDate, timeFormat);
  const endHour = formatTime(endDate, timeFormat);
  if (getDayKey(startDate) === getDayKey(endDate)) {
    return [{ id: String(id), date: endDate, startHour, endHour, data }];
  }

  const fullDays: AgendaDayItem[] = [];
  const lastDay = startOfDay(endDate);
  for (let day = addDays(startDate, 1); day < lastDay; day = addDays(day, 1)) {
    const number = fullDays.length + 2;
    fullDays.push({ id: `${id}_${number}`, date: day.toISOString(), isFullDayEvent: true, data });
  }
  return [
    { id: `${id}_1`, date: startDate, startHour, endHour: EMPTY_TIME, data },
    ...fullDays,
    { id: `${id}_${fullDays.length + 2}`, date: endDate, startHour: EMPTY_TIME, endHour, data },
  ];
}

export function createAgendaItems(
  items: AgendaItem[] | null | undefined,
  translator: Pick<TextTranslator, 't'>,
): AgendaDayItem[] {
  const timeFormat = translator.t('Base_TimeFormat');
  return (items ?? []).flatMap((item) => splitIntoDays(item, timeFormat));
}

/** The days around today with what stands on them. Records of other days are left out. */
export function createAgendaSchedule(
  items: AgendaDayItem[],
  numberMonthsAroundToday: number,
): AgendaSchedule {
  const schedule: AgendaSchedule = {};
  const lastDay = addMonths(new Date(), numberMonthsAroundToday);
  for (let day = addMonths(new Date(), -numberMonthsAroundToday); day <= lastDay; ) {
    schedule[getDayKey(day)] = [];
    if (isStartOfMonth(day)) {
      const dayBefore = addDays(day, -1);
      const month = `${dayBefore.getFullYear()}-${dayBefore.getMonth() + 1}`;
      const name = `${month}-${MONTH_TITLE}`;
      schedule[getDayKey(dayBefore)] = [{ name, day: dayBefore.toISOString() }];
    }
    day = addDays(day, 1);
  }

  for (const { id, date } of items) {
    schedule[getDayKey(date)]?.push({ name: id, height: ENTRY_HEIGHT, day: date });
  }
  return schedule;
}

const isMonthTitle = ({ name }: AgendaEntry) => name.includes(MONTH_TITLE);

export const filterMarkedDates = (schedule: AgendaSchedule): Record<string, { marked: boolean }> =>
  Object.fromEntries(
    Object.entries(schedule).map(([day, entries]) => [
      day,
      { marked: entries.some((entry) => !isMonthTitle(entry)) },
    ]),
  );

export const mapEntryToItem = (
  entry: AgendaEntry,
  items: AgendaDayItem[],
): AgendaDayItem & { isNewMonth: boolean } => ({
  id: entry.name,
  date: entry.day,
  data: {},
  ...items.find(({ id }) => id === entry.name),
  isNewMonth: isMonthTitle(entry),
});

/** A record over several days shows its details once: where it counts for today. */
export function shouldRenderDetailsCard(item: AgendaDayItem): boolean {
  const { date, startHour, endHour, isFullDayEvent } = item;
  const now = new Date();
  if (getDayKey(date) === getDayKey(now)) return true;
  if (endHour === EMPTY_TIME) return toDate(date) >= now;
  if (startHour === EMPTY_TIME) return toDate(date) <= now;
  return !isFullDayEvent;
}
