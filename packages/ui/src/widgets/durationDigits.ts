export const NB_SECONDS_IN_HOUR = 3600;
export const NB_SECONDS_IN_MINUTE = 60;

const MAX_SECONDS = 999 * NB_SECONDS_IN_HOUR + 59 * NB_SECONDS_IN_MINUTE;

/** Three digits of hours, then two of minutes; the nearest duration that these can hold. */
export function formatDurationSecondsToArray(duration: number): number[] {
  const seconds = Math.min(Math.max(duration, 0), MAX_SECONDS);
  const hours = Math.floor(seconds / NB_SECONDS_IN_HOUR);
  const minutes = Math.floor((seconds % NB_SECONDS_IN_HOUR) / NB_SECONDS_IN_MINUTE);

  return [...`${hours}`.padStart(3, '0'), ...`${minutes}`.padStart(2, '0')].map(Number);
}

export function formatDurationArrayToSeconds(digits: (number | null | undefined)[]): number {
  const [h1, h2, h3, m1, m2] = Array.from({ length: 5 }, (_, index) => digits[index] ?? 0);

  return (h1 * 100 + h2 * 10 + h3) * NB_SECONDS_IN_HOUR + (m1 * 10 + m2) * NB_SECONDS_IN_MINUTE;
}
