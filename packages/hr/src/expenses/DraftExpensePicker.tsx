/*
 * Builds a picker over the draft reports in the expense state, each shown by its expenseSeq or by
 * an empty text without one.
 */
import { createDraftPicker } from '../shared/createDraftPicker';
import type { ExpenseRecord } from './ExpenseRecord';
import { expenseReducer } from './expenseReducer';

const display = ({ expenseSeq }: ExpenseRecord) => expenseSeq ?? '';

/** Offers the user's reports that still take lines. */
export const DraftExpensePicker = createDraftPicker<ExpenseRecord>({
  place: expenseReducer.places.expenseDraftList,
  title: 'Hr_Expense',
  // Returns the constant above, so the function stays the same between renders.
  useDisplay: () => display,
});
