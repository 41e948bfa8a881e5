import type { StatesOf } from '@yav/core';
import { employeeReducer } from '../shared/employeeSlice';

export const expenseReducers = {
  employee: employeeReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof expenseReducers> {}
}
