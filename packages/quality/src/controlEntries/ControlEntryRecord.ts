import type { ServerRecord } from '@yav/core';

/** One inspection of samples against a control plan. */
export type ControlEntryRecord = {
  id: number;
  version?: number;
  name?: string | null;
  inspector?: ServerRecord | null;
  entryDateTime?: string | null;
  statusSelect?: number | null;
  sampleCount?: number | null;
  controlEntrySamplesList?: { id: number }[] | null;
  controlPlan?: ServerRecord | null;
};
