/*
 * Works out what the stopwatch of an operation shows: a status and a time in milliseconds. Before
 * work begins and after it has ended, the operation's own status settles both; in between they
 * come from the periods that the user has worked.
 */
import { calculateDiff, getTypes, StopwatchType } from '@yav/core';
import { createDatesOf } from '../orders/getDates';
import type { OperationOrderRecord, WorkPeriod } from './OperationOrderRecord';

type Periods = WorkPeriod[] | null | undefined;
type TimerState = { status?: number; time?: number };

const { Ready, InProgress, Paused, Finished } = StopwatchType.status;

/** The milliseconds worked. */
const getTotalDuration = (periods: Periods): number =>
  (periods ?? [])
    .filter(({ startingDateTime }) => startingDateTime != null)
    .reduce(
      (total, { startingDateTime, stoppingDateTime }) =>
        total + calculateDiff(startingDateTime, stoppingDateTime),
      0,
    );

function getTimerStatus(periods: Periods): number {
  // Somebody who has not worked yet can begin, even while the operation runs for others.
  if (!periods?.length) return Ready;
  // A single period without an end is enough to make the clock run.
  return periods.every(({ stoppingDateTime }) => stoppingDateTime) ? Paused : InProgress;
}

/** The clock of one user: the others who work on the operation have clocks of their own. */
function getTimerState(
  { statusSelect, operationOrderDurationList, realDuration }: Partial<OperationOrderRecord>,
  userId?: number | null,
): TimerState {
  const statuses = getTypes().OperationOrder?.statusSelect;
  // Without a user id the periods of everybody count, and their times add up.
  const periods = operationOrderDurationList?.filter(
    ({ startedBy }) => userId == null || startedBy?.id === userId,
  );
  switch (statusSelect) {
    case statuses?.Draft:
    case statuses?.Planned:
      return { status: Ready, time: 0 };
    case statuses?.InProgress:
    case statuses?.StandBy:
      return { status: getTimerStatus(periods), time: getTotalDuration(periods) };
    case statuses?.Finished:
      // The server gives seconds, possibly as text: '90' becomes 90000.
      return { status: Finished, time: Number(realDuration ?? 0) * 1000 };
    // Canceled and merged operations come here; the caller has to fill in for the empty state.
    default:
      console.warn(
        `Status provided with value ${statusSelect} is not supported by operation order`,
      );
      return {};
  }
}

export const OperationOrder = {
  getDates: createDatesOf('OperationOrder'),
  getTimerState,
  getTimerStatus,
  getTotalDuration,
} as const;
