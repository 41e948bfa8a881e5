/*
 * Declares the store slice of expense reports: the two lists by role, the opened report, the
 * drafts and a count of writes, all fed by the actions on reports and on their lines.
 */
import { createServerSlice } from '@yav/core';
import { deleteExpenseLine, updateExpenseLine } from '../expenseLines/expenseLineActions';
import {
  createExpense,
  deleteExpense,
  fetchExpenseById,
  quickCreateExpense,
  refuseExpense,
  searchExpenseDraft,
  searchExpenseToValidate,
  searchMyExpense,
  sendExpense,
  updateExpense,
  validateExpense,
} from './expenseActions';

/**
 * A new action has to be entered in each place it concerns: changes of lines are among the writes
 * of the opened report but not in expenseWrites, while creating and deleting reports is in
 * expenseWrites alone.
 */
export const expenseReducer = createServerSlice('expense', {
  lists: {
    myExpenseList: { action: searchMyExpense, flags: 'MyExpense' },
    expenseToValidateList: {
      action: searchExpenseToValidate,
      flags: 'ExpenseToValidate',
      total: 'totalNumberExpenseToValidate',
    },
  },
  records: {
    expense: {
      action: fetchExpenseById,
      loading: 'loadingExpense',
      writes: [
        sendExpense,
        validateExpense,
        refuseExpense,
        updateExpense,
        updateExpenseLine,
        deleteExpenseLine,
      ],
      shownIn: ['myExpenseList', 'expenseToValidateList'],
    },
    expenseDraftList: { action: searchExpenseDraft, loading: 'loading', empty: [] },
  },
  counts: {
    expenseWrites: [
      createExpense,
      quickCreateExpense,
      sendExpense,
      validateExpense,
      refuseExpense,
      updateExpense,
      deleteExpense,
    ],
  },
});
