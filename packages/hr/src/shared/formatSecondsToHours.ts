const SECONDS_PER_HOUR = 3600;
const HUNDREDTHS = 100;

/** The hours that the seconds make, to the hundredth. */
export const formatSecondsToHours = (seconds?: number | null): number =>
  Math.round(((seconds ?? 0) / SECONDS_PER_HOUR) * HUNDREDTHS) / HUNDREDTHS;
