import type { StatesOf } from '@yav/core';
import { manufOrderReducer } from '../imputation/manufOrderSlice';
import { projectReducer } from '../imputation/projectSlice';
import { timerReducer } from '../timers/timerSlice';
import { timesheetLineReducer } from '../timesheetLines/timesheetLineSlice';
import { timesheetReducer } from '../timesheets/timesheetSlice';

export const timeReducers = {
  hr_manufOrder: manufOrderReducer,
  hr_project: projectReducer,
  hr_timer: timerReducer,
  timesheet: timesheetReducer,
  timesheetLine: timesheetLineReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof timeReducers> {}
}
