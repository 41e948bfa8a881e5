import { withNulls } from '../shared/withNulls';
import type { TimerRecord } from './TimerRecord';
import type { TimerBody } from './timerApi';

/** What the form of a timer holds, as the services take it. */
export const getTimerBody = (timer: Partial<TimerRecord>): TimerBody =>
  withNulls({
    startDateTime: timer.startDateTime,
    projectId: timer.project?.id,
    projectTaskId: timer.projectTask?.id,
    productId: timer.product?.id,
    duration: timer.updatedDuration,
    comments: timer.comments,
  });
