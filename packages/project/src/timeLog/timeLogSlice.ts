import { createRecordSearch, createServerSlice, type Decimal, type ServerRecord } from '@yav/core';
import { createTimesheetLine } from '@yav/hr';
import { MODEL } from '../models/MODEL';

export type TimeLogRecord = {
  id: number;
  product?: ServerRecord | null;
  date?: string | null;
  /** In the unit of its timesheet, which may be days. */
  duration?: Decimal;
  hoursDuration?: Decimal;
  toInvoice?: boolean | null;
  comments?: string | null;
};

export const fetchTimesheetLinesByTask = createRecordSearch<
  TimeLogRecord,
  { projectTaskId?: number }
>('project_timesheetLines/fetchTimesheetLinesByTask', {
  model: MODEL.TimesheetLine,
  fieldKey: 'project_timesheetLine',
  owner: { projectTaskId: 'projectTask.id' },
  isWhole: true,
  action: 'Project_SliceAction_FetchTimesheetLinesByTask',
});

export const fetchTimesheetLinesByTaskApi = fetchTimesheetLinesByTask.request;

/** Time on a project is a line of the user's timesheet. */
export const createTimeLog = createTimesheetLine;

export const timesheetLinesReducer = createServerSlice('project_timesheetLines', {
  records: { timesheetLineList: { action: fetchTimesheetLinesByTask, empty: [] } },
});
