import { createServerSlice } from '@yav/core';
import { addTimerTimesheet, createTimesheet } from '../timesheets/timesheetActions';
import {
  createTimer,
  deleteTimer,
  fetchActiveTimer,
  fetchTimer,
  fetchTimerById,
  fetchTimerDateInterval,
  updateTimer,
  updateTimerStatus,
} from './timerActions';

export const timerReducer = createServerSlice('hr_timer', {
  lists: {
    timerList: { action: fetchTimer, loading: 'loadingTimer' },
    timerDateIntervalList: { action: fetchTimerDateInterval, flags: 'TimerDateInterval' },
  },
  records: {
    timer: {
      action: [fetchTimerById, fetchActiveTimer],
      loading: 'loadingOneTimer',
      writes: [updateTimer, updateTimerStatus],
      shownIn: 'timerList',
    },
    createdTimer: { action: createTimer, loading: 'loadingCreation', emptiedBy: [createTimer] },
  },
  /** Those that change which timers are left to declare, or on which day. */
  counts: {
    timerWrites: [createTimer, updateTimer, deleteTimer, createTimesheet, addTimerTimesheet],
  },
});
