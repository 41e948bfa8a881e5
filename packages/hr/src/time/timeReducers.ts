import type { StatesOf } from '@yav/core';
import { manufOrderReducer } from '../imputation/manufOrderSlice';
import { projectReducer } from '../imputation/projectSlice';
import { timesheetLineReducer } from '../timesheetLines/timesheetLineSlice';

export const timeReducers = {
  hr_manufOrder: manufOrderReducer,
  hr_project: projectReducer,
  timesheetLine: timesheetLineReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof timeReducers> {}
}
