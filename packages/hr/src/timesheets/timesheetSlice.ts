import { createServerSlice } from '@yav/core';
import {
  createTimesheetLine,
  deleteTimesheetLine,
  updateTimesheetLine,
} from '../timesheetLines/timesheetLineSlice';
import { fetchTimesheetById } from './fetchTimesheetById';
import {
  addTimerTimesheet,
  createTimesheet,
  deleteTimesheet,
  fetchDraftTimesheet,
  fetchTimesheet,
  fetchTimesheetToValidate,
  updateTimesheetStatus,
} from './timesheetActions';

export const timesheetReducer = createServerSlice('timesheet', {
  lists: {
    myTimesheetList: { action: fetchTimesheet, flags: 'MyTimesheet' },
    timesheetToValidateList: {
      action: fetchTimesheetToValidate,
      flags: 'TimesheetToValidate',
      total: 'totalNumberTimesheetToValidate',
    },
  },
  records: {
    timesheet: {
      action: fetchTimesheetById,
      loading: 'loadingTimesheet',
      writes: [
        updateTimesheetStatus,
        createTimesheetLine,
        updateTimesheetLine,
        deleteTimesheetLine,
      ],
      shownIn: ['myTimesheetList', 'timesheetToValidateList'],
    },
    draftTimesheetList: {
      action: fetchDraftTimesheet,
      loading: 'loadingDraftTimesheet',
      empty: [],
    },
  },
  counts: {
    timesheetWrites: [createTimesheet, addTimerTimesheet, updateTimesheetStatus, deleteTimesheet],
  },
});
