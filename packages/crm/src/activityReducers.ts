import type { StatesOf } from '@yav/core';
import { catalogReducer } from './catalogs/catalogSlice';
import { eventReducer } from './events/eventSlice';
import { functionReducer } from './leads/functionSlice';
import { leadReducer } from './leads/leadSlice';
import { opportunityReducer } from './opportunities/opportunitySlice';
import { tourLineReducer, tourReducer } from './tours/tourSlice';

/** Catalogs, events, job functions, leads, opportunities, tours and their lines. */
export const activityReducers = {
  catalog: catalogReducer,
  event: eventReducer,
  function: functionReducer,
  lead: leadReducer,
  opportunity: opportunityReducer,
  tour: tourReducer,
  tourLine: tourLineReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof activityReducers> {}
}
