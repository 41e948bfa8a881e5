import { type ActionRequest, getActionApi, removeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** What the services take of a line; related records go by their id. */
export type TimesheetLineBody = {
  /** Of a new line. Without one the server looks for the timesheet of that day. */
  timesheetId?: number;
  /** Of the line that is changed. */
  version?: number;
  projectId?: number | null;
  projectTaskId?: number | null;
  manufOrderId?: number | null;
  operationOrderId?: number | null;
  productId?: number | null;
  toInvoice?: boolean | null;
  /** YYYY-MM-DD. */
  date?: string | null;
  /** Hours. */
  duration?: number | null;
  comments?: string | null;
};

const NOT_FOUND = 404;

type LineRequest = Pick<ActionRequest, 'method' | 'body'> & { path: string; description: string };

/** Where projects are installed they have a service of their own; elsewhere it is not found. */
async function sendLine({ path, description, ...request }: LineRequest) {
  try {
    return await getActionApi().send({
      ...request,
      url: `ws/yav/business/${path}`,
      description: `${description} in business`,
    });
  } catch (failure) {
    const { response } = failure as { response?: { status?: number } };
    if (response?.status !== NOT_FOUND) throw failure;
    return getActionApi().send({ ...request, url: `ws/yav/${path}`, description });
  }
}

export const createTimesheetLine = ({ timesheetLine }: { timesheetLine: TimesheetLineBody }) =>
  sendLine({
    method: 'post',
    path: 'timesheet-line',
    body: timesheetLine,
    description: 'create timesheet line',
  });

type LineChange = { timesheetLineId: number; timesheetLine: TimesheetLineBody };

export const updateTimesheetLine = ({ timesheetLineId, timesheetLine }: LineChange) =>
  sendLine({
    method: 'put',
    path: `timesheet-line/update/${timesheetLineId}`,
    body: timesheetLine,
    description: 'update timesheet line',
  });

export const deleteTimesheetLine = ({ timesheetLineId }: { timesheetLineId: number }) =>
  removeRecord({
    model: MODEL.TimesheetLine,
    id: timesheetLineId,
    description: 'delete timesheet line',
  });
