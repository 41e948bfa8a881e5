import { createRecordFetch } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TimesheetRecord } from './TimesheetRecord';

/** Apart from the slice: timesheets and their lines read each other again. */
export const fetchTimesheetById = createRecordFetch<TimesheetRecord, 'timesheetId'>(
  'timesheet/fetchTimesheetById',
  {
    model: MODEL.Timesheet,
    fieldKey: 'hr_timesheet',
    idName: 'timesheetId',
    action: 'Hr_SliceAction_FetchTimesheetById',
  },
);

export const fetchTimesheetByIdApi = fetchTimesheetById.request;
