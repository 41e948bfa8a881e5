import type { StatesOf } from '@yav/core';
import { manufOrderReducer } from '../imputation/manufOrderSlice';
import { projectReducer } from '../imputation/projectSlice';

export const timeReducers = {
  hr_manufOrder: manufOrderReducer,
  hr_project: projectReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof timeReducers> {}
}
