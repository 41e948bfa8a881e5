import { formatDate, readDate } from '../values/calendar';
import type { FormFieldType } from './FormConfig';

const getUtcDay = (date: Date) => date.toISOString().split('T')[0];

/** The moment that a stored text stands for; none for a text that is no date. */
export function readFieldDate(type: FormFieldType, value: unknown): Date | null {
  // A time is stored alone, in UTC: any day gives the picker its hours, today's the right ones.
  const isTimeAlone =
    type === 'time' && typeof value === 'string' && value !== '' && !value.includes('T');
  return readDate(isTimeAlone ? `${getUtcDay(new Date())}T${value}` : (value as string));
}

export function writeFieldDate(type: FormFieldType, date: Date | null | undefined): string | null {
  if (date == null) return null;
  // A day is that of the user's calendar, whatever day it is in Greenwich.
  if (type === 'date') return formatDate(date, 'YYYY-MM-DD');
  const text = date.toISOString();
  return type === 'time' ? text.split('T')[1] : text;
}
