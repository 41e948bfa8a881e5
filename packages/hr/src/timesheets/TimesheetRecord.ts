import type { ServerRecord } from '@yav/core';

export type TimesheetRecord = {
  id: number;
  version?: number;
  /** Read with `TimesheetType.getStatus`. */
  statusSelect?: number | null;
  isCompleted?: boolean | null;
  /** YYYY-MM-DD. */
  fromDate?: string | null;
  toDate?: string | null;
  company?: ServerRecord | null;
  periodTotal?: number | null;
  /** The unit of its durations: see `getDurationUnit`. */
  timeLoggingPreferenceSelect?: string | null;
  employee?: ServerRecord | null;
  groundForRefusal?: string | null;
};
