import type { StatesOf } from '@yav/core';
import { customerReducer } from './customers/customerSlice';
import { saleOrderLineReducer } from './orderLines/saleOrderLineSlice';
import { customerDeliveryReducer } from './orders/customerDeliverySlice';
import { saleOrderReducer } from './orders/saleOrderSlice';

/** Quotations, orders and their customers. */
export const orderReducers = {
  sale_customer: customerReducer,
  sale_customerDelivery: customerDeliveryReducer,
  sale_saleOrder: saleOrderReducer,
  sale_saleOrderLine: saleOrderLineReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof orderReducers> {}
}
