import { getActionApi, httpApiProvider, removeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

export type NewTimesheet = {
  /** Date and time in UTC, at noon of the day that is meant: see `getPeriod`. */
  fromDate: string;
  toDate?: string | null;
  /** Timers that become its lines. */
  timerIdList?: number[];
};

export const createTimesheet = ({ fromDate, toDate, timerIdList }: NewTimesheet) =>
  getActionApi().send({
    url: 'ws/yav/timesheet',
    method: 'post',
    body: { fromDate, toDate, timerIdList },
    description: 'create timesheet',
  });

type ReadTimesheet = { timesheetId: number; version?: number };

export const addTimerTimesheet = ({
  timesheetId,
  version,
  timerIdList,
}: ReadTimesheet & { timerIdList: number[] }) =>
  getActionApi().send({
    url: `ws/yav/timesheet/add-timer/${timesheetId}`,
    method: 'put',
    body: { version, timerIdList },
    description: 'add timer to timesheet',
  });

export type TimesheetStatusChange = ReadTimesheet & {
  toStatus: 'confirm' | 'validate' | 'refuse' | 'cancel';
  groundForRefusal?: string;
};

export const updateTimesheetStatus = ({ timesheetId, ...body }: TimesheetStatusChange) =>
  getActionApi().send({
    url: `ws/yav/timesheet/status/${timesheetId}`,
    method: 'put',
    body,
    description: 'update timesheet status',
    matchers: {
      modelName: MODEL.Timesheet,
      id: timesheetId,
      fields: { toStatus: 'statusSelect', groundForRefusal: 'groundForRefusal' },
    },
  });

export const deleteTimesheet = ({ timesheetId }: { timesheetId: number }) =>
  removeRecord({ model: MODEL.Timesheet, id: timesheetId, description: 'delete timesheet' });

/** The total of a timesheet in its own unit. */
export const convertPeriodTimesheet = ({ timesheetId }: { timesheetId: number }) =>
  httpApiProvider.get({ url: `ws/yav/timesheet/convertPeriod/${timesheetId}` });
