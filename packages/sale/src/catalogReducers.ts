import type { StatesOf } from '@yav/core';
import { saleConfigReducer } from './taxMode/saleConfigSlice';

/** The cart, and the products with their prices. */
export const catalogReducers = {
  sale_saleConfig: saleConfigReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof catalogReducers> {}
}
