import type { ServerRecord } from '@yav/core';

type Related = ServerRecord | null;

export type ExpenseLineRecord = {
  id: number;
  version?: number;
  expense?: Related;
  /** YYYY-MM-DD. */
  expenseDate?: string | null;
  project?: Related;
  projectTask?: Related;
  toInvoice?: boolean | null;
  comments?: string | null;

  // Of a general line.
  expenseProduct?: Related;
  totalAmount?: string | number | null;
  totalTax?: string | number | null;
  currency?: Related;
  /** The receipt. */
  justificationMetaFile?: Related;

  // Of a kilometric line.
  kilometricAllowParam?: Related;
  kilometricTypeSelect?: number | null;
  fromCity?: string | null;
  toCity?: string | null;
  /** One way, in kilometres. */
  distance?: number | null;
};
