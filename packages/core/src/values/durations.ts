import { readNumber } from '@yav/ui';
import { formatTwoNumber } from './calendar';

const DAY = 86_400;
const HOUR = 3_600;
const MINUTE = 60;

/** Seconds as "100:00:00" or, with days in front, "04:04:00:00"; no result for another format. */
export function formatDuration(
  seconds?: number | string | null,
  format: string = 'hh:mm:ss',
): string | undefined {
  const duration = Math.max(0, Number(seconds ?? 0));
  const minutesAndSeconds = [(duration % HOUR) / MINUTE, duration % MINUTE];
  const parts: Record<string, number[]> = {
    'hh:mm:ss': [duration / HOUR, ...minutesAndSeconds],
    'dd:hh:mm:ss': [duration / DAY, (duration % DAY) / HOUR, ...minutesAndSeconds],
  };
  return parts[format]?.map(getIntegerPart).join(':');
}

const DAYS_PER_MONTH = 30;

/**
 * Milliseconds in a pattern of the text table. Days count as hours where the pattern names none: a
 * clock with "HH:mm:ss" would begin anew each day. One with "mm:ss" does so each hour.
 */
export function formatDurationPattern(milliseconds: number, pattern: string): string {
  const seconds = Math.floor(readNumber(milliseconds) / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  const months = Math.floor(days / DAYS_PER_MONTH);
  return pattern
    .replace('MM', formatTwoNumber(months % 12))
    .replace('dd', formatTwoNumber(pattern.includes('MM') ? days % DAYS_PER_MONTH : days))
    .replace('HH', formatTwoNumber(pattern.includes('dd') ? hours % 24 : hours))
    .replace('mm', formatTwoNumber(minutes % 60))
    .replace('ss', formatTwoNumber(seconds % 60));
}

/** In spite of the name the result is in seconds: that is what its callers keep. */
export const formatDurationToMiliseconds = (hours: number): number => hours * 3_600;

export const getIntegerPart = (value: number): string =>
  value >= 1 ? formatTwoNumber(Math.trunc(value)) : '00';

export const hoursToMilliseconds = (hours: number): number => hours * 3_600_000;
