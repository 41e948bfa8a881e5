import { formatTwoNumber } from './formatTwoNumber';

const DAYS_PER_MONTH = 30;

/** Milliseconds in a pattern of the text table, as "mm:ss"; parts that it doesn't name are lost. */
export function formatDurationPattern(milliseconds: number, pattern: string): string {
  const seconds = Math.floor(milliseconds / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  const months = Math.floor(days / DAYS_PER_MONTH);
  return pattern
    .replace('MM', formatTwoNumber(months % 12))
    .replace('dd', formatTwoNumber(days % DAYS_PER_MONTH))
    .replace('HH', formatTwoNumber(hours % 24))
    .replace('mm', formatTwoNumber(minutes % 60))
    .replace('ss', formatTwoNumber(seconds % 60));
}
