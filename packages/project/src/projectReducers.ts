import type { StatesOf } from '@yav/core';
import { projectReducer } from './projects/projectSlice';
import { projectTaskReducer } from './tasks/taskSlice';

export const projectReducers = {
  project_project: projectReducer,
  project_projectTask: projectTaskReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof projectReducers> {}
}
