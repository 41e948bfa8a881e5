import type { TextTranslator } from '../translations/i18nProvider';
import { diffDate, formatTime, readDate, sameDate, toDate } from '../values/calendar';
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

/** The days that are looked at: a record may end in a thousand years. */
export type ShownDays = { from: Date; to: Date };

const isMoment = (value?: string | null): value is string => readDate(value) !== null;

const latest = (...days: Date[]) => new Date(Math.max(...days.map(Number)));

function splitIntoDays(
  { id, data, ...dates }: AgendaItem,
  timeFormat: string,
  { from, to }: ShownDays,
): AgendaDayItem[] {
  const [startDate, endDate = startDate] = [dates.startDate, dates.endDate].filter(isMoment);
  if (startDate === undefined) return [];

  const [start, end] = [toDate(startDate), toDate(endDate)];
  const startHour = formatTime(start, timeFormat);
  const endHour = formatTime(end, timeFormat);
  if (sameDate(start, end)) {
    return [{ id: String(id), date: endDate, startHour, endHour, data }];
  }

  const days: AgendaDayItem[] = [
    { id: `${id}_1`, date: startDate, startHour, endHour: EMPTY_TIME, data },
  ];
  const lastDay = startOfDay(end);
  for (let day = latest(addDays(start, 1), startOfDay(from)); day < lastDay && day <= to; ) {
    const number = diffDate(startOfDay(start), day);
    days.push({ id: `${id}_${number}`, date: day.toISOString(), isFullDayEvent: true, data });
    day = addDays(day, 1);
  }
  const number = Math.max(2, diffDate(startOfDay(start), lastDay));
  return [...days, { id: `${id}_${number}`, date: endDate, startHour: EMPTY_TIME, endHour, data }];
}

/** The first and last day of each record, and those between them that are shown. */
export function createAgendaItems(
  items: AgendaItem[] | null | undefined,
  translator: Pick<TextTranslator, 't'>,
  shown: ShownDays,
): AgendaDayItem[] {
  const timeFormat = translator.t('Base_TimeFormat');
  return (items ?? []).flatMap((item) => splitIntoDays(item, timeFormat, shown));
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

export const isMonthTitle = ({ name }: AgendaEntry) => name.includes(MONTH_TITLE);

export const filterMarkedDates = (schedule: AgendaSchedule): Record<string, { marked: boolean }> =>
  Object.fromEntries(
    Object.entries(schedule).map(([day, entries]) => [
      day,
      { marked: entries.some((entry) => !isMonthTitle(entry)) },
    ]),
  );

export const mapEntryToItem = (
  entry: AgendaEntry,
  items: ReadonlyMap<string, AgendaDayItem>,
): AgendaDayItem & { isNewMonth: boolean } => ({
  id: entry.name,
  date: entry.day,
  data: {},
  ...items.get(entry.name),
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
