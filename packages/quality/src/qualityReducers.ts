import type { StatesOf } from '@yav/core';
import { controlEntryReducer } from './controlEntries/controlEntrySlice';
import { controlEntrySampleReducer } from './details/controlEntrySampleSlice';
import { controlEntrySampleLineReducer } from './sampleLines/controlEntrySampleLineSlice';
import { controlPlanReducer } from './sampleLines/controlPlanSlice';

export const qualityReducers = {
  controlEntry: controlEntryReducer,
  controlEntrySample: controlEntrySampleReducer,
  controlEntrySampleLine: controlEntrySampleLineReducer,
  controlPlan: controlPlanReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof qualityReducers> {}
}
