import {
  createStandardSearch,
  type DateValue,
  getActionApi,
  getDateZonesISOString,
  getDayCriteria,
  getEqualityCriteria,
  nothingToAsk,
  removeRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

/** What the services take of a timer; related records go by their id. */
export type TimerBody = {
  id?: number;
  version?: number;
  startDateTime?: string | null;
  projectId?: number | null;
  projectTaskId?: number | null;
  productId?: number | null;
  /** Seconds, as the user corrects them. */
  duration?: number | null;
  comments?: string | null;
};

/** The server reads the start in its own time: it gets the phone's, without a zone. */
const withLocalStart = (timer: TimerBody) =>
  timer.startDateTime
    ? { ...timer, startDateTime: getDateZonesISOString(timer.startDateTime) }
    : timer;

export const createTimer = ({ timer }: { timer: TimerBody }) =>
  getActionApi().send({
    url: 'ws/yav/timesheet/timer/',
    method: 'post',
    body: withLocalStart(timer),
    description: 'create timer',
  });

export const updateTimer = ({ timer }: { timer: TimerBody }) =>
  getActionApi().send({
    url: `ws/yav/timesheet/timer/update/${timer.id}`,
    method: 'put',
    body: withLocalStart(timer),
    description: 'update timer',
  });

type TimerStatusChange = {
  timerId: number;
  version?: number;
  toStatus: 'start' | 'pause' | 'stop' | 'reset';
};

export const updateTimerStatus = ({ timerId, version, toStatus }: TimerStatusChange) =>
  getActionApi().send({
    url: `ws/yav/timesheet/timer/status/${timerId}`,
    method: 'put',
    body: { version, toStatus },
    description: 'update timer status',
    matchers: { modelName: MODEL.Timer, id: timerId, fields: { toStatus: 'statusSelect' } },
  });

export const deleteTimer = ({ timerId }: { timerId: number }) =>
  removeRecord({ model: MODEL.Timer, id: timerId, description: 'delete timer' });

/** In no timesheet yet. */
export const UNDECLARED = { fieldName: 'timesheetLine.timesheet', operator: 'isNull' } as const;

type OfDay = { userId?: number | null; date: DateValue };

/** Only the total of the reply counts. */
export const getNumberTimerByDate = ({ userId, date }: OfDay) =>
  userId == null
    ? nothingToAsk()
    : createStandardSearch({
        model: MODEL.Timer,
        fieldKey: 'hr_timer',
        criteria: [
          ...getEqualityCriteria({ 'employee.user.id': userId }),
          UNDECLARED,
          ...getDayCriteria('startDateTime', date),
        ],
        numberElementsByPage: 1,
        provider: 'model',
      });
