import type { StatesOf } from '@yav/core';
import { cartLineReducer } from './cart/cartLineSlice';
import { cartReducer } from './cart/cartSlice';
import { complementaryProductReducer } from './products/complementaryProductSlice';
import { priceListLineReducer } from './products/priceListLineSlice';
import { productReducer } from './products/productSlice';
import { saleConfigReducer } from './taxMode/saleConfigSlice';

/** The cart, and the products with their prices. */
export const catalogReducers = {
  sale_cart: cartReducer,
  sale_cartLine: cartLineReducer,
  sale_complementaryProduct: complementaryProductReducer,
  sale_priceListLine: priceListLineReducer,
  sale_product: productReducer,
  sale_saleConfig: saleConfigReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof catalogReducers> {}
}
