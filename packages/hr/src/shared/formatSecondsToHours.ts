import type { Decimal } from '@yav/core';
import { readNumber } from '@yav/ui';

const SECONDS_PER_HOUR = 3600;
const HUNDREDTHS = 100;

/** The hours that the seconds make, to the hundredth. */
export const formatSecondsToHours = (seconds?: Decimal): number =>
  Math.round((readNumber(seconds) / SECONDS_PER_HOUR) * HUNDREDTHS) / HUNDREDTHS;
