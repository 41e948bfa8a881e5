import { useStoredRecord } from '@yav/core';
import type { ManufOrderRecord } from './ManufOrderRecord';
import { manufacturingOrderReducer } from './manufacturingOrderSlice';

/** The order that a screen is about, as the store has it now: never another one. */
export const useOpenOrder = (manufOrderId: number) =>
  useStoredRecord<ManufOrderRecord>(manufacturingOrderReducer.places.manufOrder, manufOrderId);
