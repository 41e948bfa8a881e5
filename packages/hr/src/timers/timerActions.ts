import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createStandardSearch,
  type FollowUpContext,
  getDayCriteria,
  getEqualityCriteria,
  nothingToAsk,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TimerRecord } from './TimerRecord';
import * as timerApi from './timerApi';

type OwnSearch = { userId?: number | null };

type TimerSearch = OwnSearch & {
  /** YYYY-MM-DD, on the phone's calendar. Both days together limit the search. */
  fromDate?: string | null;
  toDate?: string | null;
};

const timers = { model: MODEL.Timer, fieldKey: 'hr_timer' };

const ownTimers = {
  ...timers,
  owner: { userId: 'employee.user.id' },
  getCriteria: ({ fromDate, toDate }: TimerSearch) => [
    timerApi.UNDECLARED,
    ...(fromDate && toDate ? getDayCriteria('startDateTime', fromDate, toDate) : []),
  ],
};

export const fetchTimer = createRecordSearch<TimerRecord, TimerSearch>('hr_timer/fetchTimer', {
  ...ownTimers,
  action: 'Hr_SliceAction_FetchTimer',
});

export const fetchTimerDateInterval = createRecordSearch<TimerRecord, TimerSearch>(
  'hr_timer/fetchTimerDateInterval',
  { ...ownTimers, action: 'Hr_SliceAction_FetchTimerDateInterval' },
);

export const fetchTimerById = createRecordFetch<TimerRecord, 'timerId'>('hr_timer/fetchTimerById', {
  ...timers,
  idName: 'timerId',
  action: 'Hr_SliceAction_FetchTimerById',
});

const [RUNNING, PAUSED] = [2, 3];

export const fetchActiveTimerApi = ({ userId }: OwnSearch) =>
  userId == null
    ? nothingToAsk()
    : createStandardSearch<TimerRecord>({
        ...timers,
        sortKey: 'hr_activeTimer',
        criteria: [
          ...getEqualityCriteria({ 'employee.user.id': userId }),
          timerApi.UNDECLARED,
          {
            operator: 'OR',
            criteria: [RUNNING, PAUSED].flatMap((statusSelect) =>
              getEqualityCriteria({ statusSelect }),
            ),
          },
        ],
        numberElementsByPage: 1,
        provider: 'model',
      });

/** The timer that runs or pauses, of several the one touched last; nothing without one. */
export const fetchActiveTimer = createServerAction('hr_timer/fetchActiveTimer', {
  fetchFunction: fetchActiveTimerApi,
  action: 'Hr_SliceAction_FetchActiveTimer',
  responseOptions: { isArrayResponse: false },
});

const readAgain = ({ timerId }: { timerId: number }, { dispatch }: FollowUpContext) =>
  dispatch(fetchTimerById({ timerId }));

export const updateTimerStatus = createServerAction('hr_timer/updateTimerStatus', {
  fetchFunction: timerApi.updateTimerStatus,
  action: 'Hr_SliceAction_UpdateTimerStatus',
  isWrite: true,
  readAfter: readAgain,
});

export type CreatedTimer = { timerId: number; version?: number };

/** A new timer runs at once. */
export const createTimer = createServerAction<{ timer: timerApi.TimerBody }, CreatedTimer>(
  'hr_timer/createTimer',
  {
    fetchFunction: timerApi.createTimer,
    action: 'Hr_SliceAction_CreateTimer',
    isWrite: true,
    afterSuccess: (_, { dispatch, result: { timerId, version } }) =>
      dispatch(updateTimerStatus({ timerId, version, toStatus: 'start' })),
    // Without an answer one may wait to be started.
    afterRefusal: (_, { dispatch, getState }) =>
      dispatch(fetchActiveTimer({ userId: getState().auth.userId })),
  },
);

export const updateTimer = createServerAction('hr_timer/updateTimer', {
  fetchFunction: timerApi.updateTimer,
  action: 'Hr_SliceAction_UpdateTimer',
  responseOptions: { isArrayResponse: false, showToast: true },
  readAfter: ({ timer }, { dispatch }) => dispatch(fetchTimerById({ timerId: timer.id })),
});

export const deleteTimer = createServerAction('hr_timer/deleteTimer', {
  fetchFunction: timerApi.deleteTimer,
  action: 'Hr_SliceAction_DeleteTimer',
  responseOptions: { isArrayResponse: false, showToast: true },
});

export const fetchTimerApi = fetchTimer.request;
export const fetchTimerByIdApi = fetchTimerById.request;
