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
      loading: 'loadingGeneralExpenseLine',
      moreLoading: 'moreLoadingGeneralExpenseLine',
      isListEnd: 'isListEndGeneralExpenseLine',
      total: 'totalNumberExpenseGeneral',
    },
    kilometricExpenseLineList: {
      action: searchKilometricExpenseLines,
      loading: 'loadingKilometricExpenseLine',
      moreLoading: 'moreLoadingKilometricExpenseLine',
      isListEnd: 'isListEndKilometricExpenseLine',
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
