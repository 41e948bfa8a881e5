import type { ServerRecord } from '@yav/core';

type Named = ServerRecord | null;

export type TimesheetLine = {
  id: number;
  version?: number;
  project?: Named;
  projectTask?: Named;
  manufOrder?: Named;
  operationOrder?: Named;
  product?: Named;
  comments?: string | null;
  date?: string | null;
  /** In the unit of the timesheet. */
  duration?: number | null;
  hoursDuration?: number | null;
  toInvoice?: boolean | null;
  /** The timer that was declared as this line; none for one that was entered by hand. */
  timer?: Named;
};
