import { formatTwoNumber } from './formatTwoNumber';
import { type DateValue, toDate } from './toDate';

/** The local date and time without a zone, as the server takes them. */
export function getDateZonesISOString(value: DateValue): string {
  const date = toDate(value);
  const day = [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(formatTwoNumber);
  const time = [date.getHours(), date.getMinutes(), date.getSeconds()].map(formatTwoNumber);
  const milliseconds = String(date.getMilliseconds()).padStart(3, '0');
  return `${day.join('-')}T${time.join(':')}.${milliseconds}`;
}
