import { getTypes, StopwatchType } from '@yav/core';

const { Ready, InProgress, Paused, Finished } = StopwatchType.status;

export const InterventionType = {
  /** What the stopwatch shows of an intervention; null for a status that it doesn't know. */
  getStopwatchStatus(statusSelect?: number | null) {
    const status = getTypes().Intervention?.statusSelect;
    switch (statusSelect) {
      case status?.Planned:
        return Ready;
      case status?.Started:
        return InProgress;
      case status?.Suspended:
        return Paused;
      case status?.Finished:
        return Finished;
      default:
        console.warn(
          `Status provided with value ${statusSelect} is not supported by Intervention.`,
        );
        return null;
    }
  },
} as const;
