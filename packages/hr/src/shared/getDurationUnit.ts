import type { TextKey, TextTranslator } from '@yav/core';

/** By the time logging preference of a timesheet. */
const UNITS: Record<string, TextKey> = {
  days: 'Hr_TimeUnit_Days',
  hours: 'Hr_TimeUnit_Hours',
  minutes: 'Hr_TimeUnit_Minutes',
};

export const getDurationUnit = (
  durationUnit: string | null | undefined,
  { t }: Pick<TextTranslator, 't'>,
): string => {
  const unit = UNITS[durationUnit ?? ''];
  return unit ? t(unit) : '';
};
