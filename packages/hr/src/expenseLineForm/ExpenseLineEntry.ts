import type { ExpenseLineRecord } from '../expenseLines/ExpenseLineRecord';
import type { ExpenseLineMode } from '../models/ExpenseLineType';

/** A line in its form, with what the form itself needs to know. */
export type ExpenseLineEntry = Partial<ExpenseLineRecord> & {
  manageMode: ExpenseLineMode;
  /** The kind of the line is settled. */
  hideToggle: boolean;
  /** It can be moved to another report. */
  isFromExpense: boolean;
  companyName?: string;
};
