import type { ExpenseLineMode } from '../models/ExpenseLineType';

/** What the services that create and change a line take. */
export type ExpenseLineBody = {
  /** With `version`, of the line to change. */
  id?: number;
  version?: number;
  /** The report to move the line to; null where it stays. */
  expenseId?: number | null;
  projectId?: number | null;
  projectTaskId?: number | null;
  toInvoice?: boolean | null;
  expenseProductId?: number | null;
  expenseDate?: string | null;
  employeeId?: number;
  totalAmount?: string | number | null;
  totalTax?: string | number | null;
  currencyId?: number | null;
  comments?: string | null;
  /** The receipt of a new line. */
  justificationFileId?: number;
  /** The receipt of a line that is changed; null takes it away. */
  justificationMetaFileId?: number | null;
  kilometricAllowParamId?: number | null;
  kilometricTypeSelect?: number | null;
  distance?: number | null;
  fromCity?: string | null;
  toCity?: string | null;
  expenseLineType?: ExpenseLineMode;
  companyId?: number;
};
