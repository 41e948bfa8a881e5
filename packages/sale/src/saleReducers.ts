import type { StatesOf } from '@yav/core';
import { cartLineReducer } from './cart/cartLineSlice';
import { cartReducer } from './cart/cartSlice';
import { customerReducer } from './customers/customerSlice';
import { saleOrderLineReducer } from './orderLines/saleOrderLineSlice';
import { customerDeliveryReducer } from './orders/customerDeliverySlice';
import { saleOrderReducer } from './orders/saleOrderSlice';
import { complementaryProductReducer } from './products/complementaryProductSlice';
import { priceListLineReducer } from './products/priceListLineSlice';
import { productReducer } from './products/productSlice';
import { saleConfigReducer } from './taxMode/saleConfigSlice';

export const saleReducers = {
  sale_cart: cartReducer,
  sale_cartLine: cartLineReducer,
  sale_complementaryProduct: complementaryProductReducer,
  sale_customer: customerReducer,
  sale_customerDelivery: customerDeliveryReducer,
  sale_priceListLine: priceListLineReducer,
  sale_product: productReducer,
  sale_saleConfig: saleConfigReducer,
  sale_saleOrder: saleOrderReducer,
  sale_saleOrderLine: saleOrderLineReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof saleReducers> {}
}
