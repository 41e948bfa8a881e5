/*
 * Gathers the reducers of the expense side under their store keys and adds the matching states to
 * the core's StoreState, which types the selectors.
 */
import type { StatesOf } from '@yav/core';
import { currencyReducer } from '../expenseLineForm/currencySlice';
import { distanceReducer } from '../expenseLineForm/distanceSlice';
import { expenseTypeReducer } from '../expenseLineForm/expenseTypeSlice';
import { kilometricAllowParamReducer } from '../expenseLineForm/kilometricAllowParamSlice';
import { expenseLineReducer } from '../expenseLines/expenseLineReducer';
import { employeeReducer } from '../shared/employeeSlice';
import { expenseReducer } from './expenseReducer';

export const expenseReducers = {
  currency: currencyReducer,
  distance: distanceReducer,
  employee: employeeReducer,
  expense: expenseReducer,
  expenseLine: expenseLineReducer,
  expenseType: expenseTypeReducer,
  kilometricAllowParam: kilometricAllowParamReducer,
};

/**
 * The states are derived from the object above, so a key added there is typed without a change
 * here.
 */
declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof expenseReducers> {}
}
