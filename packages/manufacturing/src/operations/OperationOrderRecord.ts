import type { ServerRecord } from '@yav/core';
import type { WorkDates } from '../orders/ManufOrderRecord';

/** Seconds; the server sends some of them as text. */
type Duration = number | string | null;

/** Somebody's work on an operation. It lasts until now while it has no end. */
export type WorkPeriod = {
  startingDateTime?: string | null;
  stoppingDateTime?: string | null;
  startedBy?: { id: number } | null;
};

/** One step of a manufacturing order. */
export type OperationOrderRecord = WorkDates & {
  id: number;
  version?: number;
  operationName?: string;
  statusSelect?: number;
  priority?: number | null;
  workCenter?: ServerRecord | null;
  machine?: ServerRecord | null;
  manufOrder?: ServerRecord | null;
  plannedDuration?: Duration;
  plannedHumanDuration?: Duration;
  plannedMachineDuration?: Duration;
  realDuration?: Duration;
  /** Only the operation's own fetch gives these two. */
  operationOrderDurationList?: WorkPeriod[] | null;
  prodProcessLine?: ServerRecord | null;
};
