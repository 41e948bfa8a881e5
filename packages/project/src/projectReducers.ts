import type { StatesOf } from '@yav/core';
import { projectReducer } from './projects/projectSlice';
import { reportingReducer } from './reporting/reportingSlice';
import { projectTaskReducer } from './tasks/taskSlice';
import { timesheetLinesReducer } from './timeLog/timeLogSlice';

export const projectReducers = {
  project_project: projectReducer,
  project_projectTask: projectTaskReducer,
  project_reporting: reportingReducer,
  project_timesheetLines: timesheetLinesReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof projectReducers> {}
}
