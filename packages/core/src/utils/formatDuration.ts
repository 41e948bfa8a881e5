/*
 * Splits seconds into units and joins them with colons.
 */
import { getIntegerPart } from './getIntegerPart';

const DAY = 86_400;
const HOUR = 3_600;
const MINUTE = 60;

/** Seconds as "100:00:00" or, with days in front, "04:04:00:00"; no result for another format. */
export function formatDuration(
  seconds?: number | null,
  format: string = 'hh:mm:ss',
): string | undefined {
  // Missing and negative durations count as 0.
  const duration = Math.max(0, seconds ?? 0);
  // Fractions stay until getIntegerPart cuts them: 90,061 seconds leave 61 after whole hours, so
  // 1.02 minutes become "01".
  const minutesAndSeconds = [(duration % HOUR) / MINUTE, duration % MINUTE];
  const parts: Record<string, number[]> = {
    'hh:mm:ss': [duration / HOUR, ...minutesAndSeconds],
    'dd:hh:mm:ss': [duration / DAY, (duration % DAY) / HOUR, ...minutesAndSeconds],
  };
  return parts[format]?.map(getIntegerPart).join(':');
}
