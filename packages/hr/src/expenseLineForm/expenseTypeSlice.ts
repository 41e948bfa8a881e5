import {
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
  type ServerRecord,
  type UserRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchExpenseType = createRecordSearch<ServerRecord, { user?: UserRecord }>(
  'expenseType/searchExpenseType',
  {
    model: MODEL.Product,
    fieldKey: 'hr_expenseType',
    getCriteria: ({ user }) =>
      getEqualityCriteria({
        isModel: false,
        expense: true,
        dtype: 'Product',
        unavailableToUsers: user?.employee?.hrManager ? null : false,
      }),
    action: 'Hr_SliceAction_FetchExpenseType',
  },
);

export const searchExpenseTypeApi = searchExpenseType.request;

export const expenseTypeReducer = createServerSlice('expenseType', {
  lists: {
    expenseTypeList: { action: searchExpenseType, flags: 'ExpenseType' },
  },
});
