/*
 * Keeps the lines without a report and the two kinds of lines of a report as separate lists, each
 * filled by its own search, and counts the writes that may make them out of date. Writes to
 * reports count too: updateExpense, for one, moves lines into a report and so out of the first
 * list.
 */
import { createServerSlice } from '@yav/core';
import { createExpense, deleteExpense, updateExpense } from '../expenses/expenseActions';
import {
  createExpenseLine,
  deleteExpenseLine,
  fetchExpenseLine,
  searchGeneralExpenseLines,
  searchKilometricExpenseLines,
  updateExpenseLine,
} from './expenseLineActions';

export const expenseLineReducer = createServerSlice('expenseLine', {
  lists: {
    expenseLineList: { action: fetchExpenseLine, loading: 'loadingExpenseLine' },
    generalExpenseLineList: {
      action: searchGeneralExpenseLines,
      flags: 'GeneralExpenseLine',
      total: 'totalNumberExpenseGeneral',
    },
    kilometricExpenseLineList: {
      action: searchKilometricExpenseLines,
      flags: 'KilometricExpenseLine',
      total: 'totalNumberExpenseKilomectric',
    },
  },
  counts: {
    expenseLineWrites: [
      createExpenseLine,
      updateExpenseLine,
      deleteExpenseLine,
      createExpense,
      updateExpense,
      deleteExpense,
    ],
  },
});
