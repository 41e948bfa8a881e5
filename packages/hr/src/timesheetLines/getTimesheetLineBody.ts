import { withNulls } from '../shared/withNulls';
import type { TimesheetLine } from './TimesheetLine';
import type { TimesheetLineBody } from './timesheetLineApi';

/** What a form of spent time holds, as the services take it. */
export const getTimesheetLineBody = (line: Partial<TimesheetLine>): TimesheetLineBody =>
  withNulls({
    projectId: line.project?.id,
    projectTaskId: line.projectTask?.id,
    manufOrderId: line.manufOrder?.id,
    operationOrderId: line.operationOrder?.id,
    productId: line.product?.id,
    toInvoice: line.toInvoice,
    date: line.date,
    duration: line.hoursDuration,
    comments: line.comments,
  });
