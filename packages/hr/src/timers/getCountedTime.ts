import { calculateDiff, StopwatchType } from '@yav/core';
import { formatSecondsToHours } from '../shared/formatSecondsToHours';
import type { TimerRecord } from './TimerRecord';

const MS_PER_SECOND = 1000;

type Counted = Pick<TimerRecord, 'statusSelect' | 'duration' | 'timerStartDateT'>;

/** The milliseconds that a timer has counted by now, with those of its present run. */
export function getCountedTime({ statusSelect, duration, timerStartDateT }: Counted): number {
  const isRunning = statusSelect === StopwatchType.status.InProgress && timerStartDateT != null;
  return (duration ?? 0) * MS_PER_SECOND + (isRunning ? calculateDiff(timerStartDateT) : 0);
}

export const getCountedHours = (timer: Counted): number =>
  formatSecondsToHours(getCountedTime(timer) / MS_PER_SECOND);
