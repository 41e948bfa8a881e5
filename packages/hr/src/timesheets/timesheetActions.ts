import {
  type Criteria,
  type CriteriaGroup,
  createRecordSearch,
  createServerAction,
  getEqualityCriteria,
  type SearchCriterion,
  type UserRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { getToValidateCriteria } from '../shared/getToValidateCriteria';
import { REPORT_STATUS } from '../shared/REPORT_STATUS';
import { fetchTimesheetById } from './fetchTimesheetById';
import type { TimesheetRecord } from './TimesheetRecord';
import * as timesheetApi from './timesheetApi';

type OwnSearch = { userId?: number | null };

type DraftSearch = OwnSearch & {
  /** YYYY-MM-DD. Both days together limit the search. */
  fromDate?: string | null;
  toDate?: string | null;
  /** Only drafts inside the period; else all that share a day with it. */
  isOverlapAllowed?: boolean;
};

const timesheets = { model: MODEL.Timesheet, fieldKey: 'hr_timesheet' };
const ofUser = { userId: 'employee.user.id' };

export const fetchTimesheet = createRecordSearch<TimesheetRecord, OwnSearch>(
  'timesheet/fetchTimesheet',
  { ...timesheets, owner: ofUser, action: 'Hr_SliceAction_FetchTimesheet' },
);

export const fetchTimesheetToValidate = createRecordSearch<TimesheetRecord, { user?: UserRecord }>(
  'timesheet/fetchTimesheetToValidate',
  {
    ...timesheets,
    getCriteria: getToValidateCriteria,
    hasTotal: true,
    action: 'Hr_SliceAction_FetchTimesheetToValidate',
  },
);

const allOf = (...criteria: SearchCriterion[]): CriteriaGroup => ({ operator: 'and', criteria });

function getPeriodCriteria({ fromDate, toDate, isOverlapAllowed }: DraftSearch): Criteria {
  if (!fromDate || !toDate) return [];
  const contains = (day: string) =>
    allOf(
      { fieldName: 'fromDate', operator: '<=', value: day },
      { fieldName: 'toDate', operator: '>=', value: day },
    );
  const liesInside = allOf(
    { fieldName: 'fromDate', operator: '>=', value: fromDate },
    { fieldName: 'toDate', operator: '<=', value: toDate },
  );
  return isOverlapAllowed
    ? [liesInside]
    : [{ operator: 'or', criteria: [contains(fromDate), contains(toDate), liesInside] }];
}

export const fetchDraftTimesheet = createRecordSearch<TimesheetRecord, DraftSearch>(
  'timesheet/fetchDraftTimesheet',
  {
    ...timesheets,
    owner: ofUser,
    getCriteria: (search) => [
      ...getEqualityCriteria({ statusSelect: REPORT_STATUS.Draft }),
      ...getPeriodCriteria(search),
    ],
    isWhole: true,
    action: 'Hr_SliceAction_FetchDraftTimesheet',
  },
);

export const createTimesheet = createServerAction<
  timesheetApi.NewTimesheet,
  { timesheetId?: number }
>('timesheet/createTimesheet', {
  fetchFunction: timesheetApi.createTimesheet,
  action: 'Hr_SliceAction_CreateTimesheet',
  isWrite: true,
});

export const addTimerTimesheet = createServerAction('timesheet/addTimerTimesheet', {
  fetchFunction: timesheetApi.addTimerTimesheet,
  action: 'Hr_SliceAction_AddTimerTimesheet',
  isWrite: true,
  // The drafts that are offered may have changed meanwhile.
  afterRefusal: (_, { dispatch, getState }) =>
    dispatch(fetchDraftTimesheet({ userId: getState().auth.userId })),
});

export const updateTimesheetStatus = createServerAction('timesheet/updateTimesheetStatus', {
  fetchFunction: timesheetApi.updateTimesheetStatus,
  action: 'Hr_SliceAction_UpdateTimesheetStatus',
  responseOptions: { isArrayResponse: false, showToast: true },
  readAfter: ({ timesheetId }, { dispatch }) => dispatch(fetchTimesheetById({ timesheetId })),
});

export const deleteTimesheet = createServerAction('timesheet/deleteTimesheet', {
  fetchFunction: timesheetApi.deleteTimesheet,
  action: 'Hr_SliceAction_DeleteTimesheet',
  responseOptions: { isArrayResponse: false, showToast: true },
});

export const fetchTimesheetApi = fetchTimesheet.request;
export const fetchTimesheetToValidateApi = fetchTimesheetToValidate.request;
export const fetchDraftTimesheetApi = fetchDraftTimesheet.request;
