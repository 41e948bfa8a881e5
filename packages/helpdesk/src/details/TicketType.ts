import { calculateDiff } from '@yav/core';

export type TimerPeriod = { id: number; startDateT?: string | null; endDateT?: string | null };

export const TicketType = {
  /** What the server is asked to make of a ticket and its timer. */
  stopWatchStatus: {
    start: 'start',
    pause: 'pause',
    stop: 'stop',
    reset: 'reset',
    validate: 'validate',
  },

  /** The milliseconds spent; a period without an end lasts until now. */
  getTotalDuration: (timerHistory?: TimerPeriod[] | null): number =>
    (timerHistory ?? [])
      .filter(({ startDateT }) => startDateT != null)
      .reduce((total, { startDateT, endDateT }) => total + calculateDiff(startDateT, endDateT), 0),
} as const;
