import type { StatesOf } from '@yav/core';
import { interventionReducer } from './interventions/interventionSlice';

/** Interventions with their surveys and notes. */
export const interventionReducers = {
  intervention_intervention: interventionReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof interventionReducers> {}
}
