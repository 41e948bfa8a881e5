import { createRecordSearch, createServerAction, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';
import { fetchTimesheetById } from '../timesheets/fetchTimesheetById';
import type { TimesheetLine } from './TimesheetLine';
import * as timesheetLineApi from './timesheetLineApi';

const withToast = { isArrayResponse: false, showToast: true } as const;

export const fetchTimesheetLine = createRecordSearch<TimesheetLine, { timesheetId?: number }>(
  'timesheetLine/fetchTimesheetLine',
  {
    model: MODEL.TimesheetLine,
    fieldKey: 'hr_timesheetLine',
    owner: { timesheetId: 'timesheet.id' },
    action: 'Hr_SliceAction_FetchTimesheetLine',
  },
);

export const fetchTimesheetLineApi = fetchTimesheetLine.request;

/** A line changes the total of its timesheet, and what the server finds wrong with it. */
export const createTimesheetLine = createServerAction('timesheetLine/createTimesheetLine', {
  fetchFunction: timesheetLineApi.createTimesheetLine,
  action: 'Hr_SliceAction_CreateTimesheetLine',
  responseOptions: withToast,
  isWrite: true,
  readAfter: ({ timesheetLine: { timesheetId } }, { dispatch }) =>
    timesheetId && dispatch(fetchTimesheetById({ timesheetId })),
});

type OfTimesheet = { timesheetId: number };

export const updateTimesheetLine = createServerAction('timesheetLine/updateTimesheetLine', {
  fetchFunction: (
    change: OfTimesheet & Parameters<typeof timesheetLineApi.updateTimesheetLine>[0],
  ) => timesheetLineApi.updateTimesheetLine(change),
  action: 'Hr_SliceAction_UpdateTimesheetLine',
  responseOptions: withToast,
  isWrite: true,
  // The line may have changed meanwhile: with its old version no further try would pass.
  afterRefusal: ({ timesheetId }, { dispatch }) => dispatch(fetchTimesheetLine({ timesheetId })),
  readAfter: ({ timesheetId }, { dispatch }) => dispatch(fetchTimesheetById({ timesheetId })),
});

export const deleteTimesheetLine = createServerAction('timesheet/deleteTimesheetLine', {
  fetchFunction: ({ timesheetLineId }: OfTimesheet & { timesheetLineId: number }) =>
    timesheetLineApi.deleteTimesheetLine({ timesheetLineId }),
  action: 'Hr_SliceAction_DeleteTimesheetLine',
  responseOptions: withToast,
  isWrite: true,
  readAfter: ({ timesheetId }, { dispatch }) => dispatch(fetchTimesheetById({ timesheetId })),
});

export const timesheetLineReducer = createServerSlice('timesheetLine', {
  lists: { timesheetLineList: { action: fetchTimesheetLine, loading: 'loadingTimesheetLine' } },
});
