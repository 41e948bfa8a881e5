import {
  createServerAction,
  createServerSlice,
  createStandardSearch,
  getEqualityCriteria,
  nothingToAsk,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

type Manager = { userId?: number | null };

/** Only their number counts. */
export const searchManagedEmployeeApi = ({ userId }: Manager) =>
  userId == null
    ? nothingToAsk()
    : createStandardSearch({
        model: MODEL.Employee,
        criteria: getEqualityCriteria({ 'managerUser.id': userId }),
        fieldKey: 'hr_employee',
        numberElementsByPage: 1,
        page: 0,
        provider: 'model',
      });

export const searchManagedEmployee = createServerAction<Manager, number>(
  'employee/searchManagedEmployee',
  {
    fetchFunction: searchManagedEmployeeApi,
    action: 'Hr_SliceAction_SearchManagedEmployee',
    responseOptions: { isArrayResponse: true, returnTotal: true },
  },
);

export const employeeReducer = createServerSlice('employee', {
  records: {
    managedEmployeeTotal: {
      action: searchManagedEmployee,
      loading: 'loading',
      owner: 'userId',
      empty: 0,
    },
  },
});
