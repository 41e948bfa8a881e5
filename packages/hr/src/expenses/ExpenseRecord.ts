/*
 * Describes a report as the server gives it. Only the id is certain, so readers must allow for
 * missing and null values.
 */
import type { ServerRecord } from '@yav/core';

export type ExpenseRecord = {
  id: number;
  version?: number;
  expenseSeq?: string | null;
  fullName?: string | null;
  statusSelect?: number | null;
  period?: ServerRecord | null;
  /**
   * A string, to be formatted or converted before any arithmetic.
   */
  inTaxTotal?: string | null;
  groundForRefusal?: string | null;
  /** With `managerUser`, who may validate the report. */
  employee?: ServerRecord | null;
};
