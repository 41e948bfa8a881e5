import type { ServerRecord } from '@yav/core';

type Named = ServerRecord | null;

export type TimerRecord = {
  id: number;
  version?: number;
  /** 1 draft, 2 running, 3 paused, 4 stopped: as the core's stopwatch counts them. */
  statusSelect?: number | null;
  project?: Named;
  projectTask?: Named;
  product?: Named;
  comments?: string | null;
  startDateTime?: string | null;
  /** When the present run began. */
  timerStartDateT?: string | null;
  /** Seconds, as counted until the present run. */
  duration?: number | null;
  /** Seconds, as the user has corrected them. */
  updatedDuration?: number | null;
};
