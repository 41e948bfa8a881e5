import { readDate } from '@yav/ui';
import type { TimerRecord } from './TimerRecord';
import type { TimerClock } from './TimerStopwatch';

/** The form checks moments in UTC. */
const toUtcText = (dateTime?: string | null) => readDate(dateTime)?.toISOString();

/** What the form holds: what is edited of a timer, and its clock. */
export type TimerEntry = Partial<TimerRecord> & { stopwatch?: TimerClock | null };

export const getTimerValues = (timer: TimerRecord): TimerEntry => ({
  id: timer.id,
  version: timer.version,
  startDateTime: toUtcText(timer.startDateTime),
  project: timer.project,
  projectTask: timer.projectTask,
  product: timer.product,
  updatedDuration: timer.updatedDuration,
  comments: timer.comments,
  stopwatch: {
    timerId: timer.id,
    version: timer.version,
    duration: timer.duration,
    timerStartDateT: timer.timerStartDateT,
    status: timer.statusSelect,
    seen: timer,
  },
});
