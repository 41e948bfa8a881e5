import { useStoredRecord } from '@yav/core';
import { productReducer } from './productSlice';
import type { StockProductRecord } from './StockProductRecord';

/** The product that a screen is about: never the one that another screen has put into the store. */
export const useProductFromId = (productId?: number | null) =>
  useStoredRecord<StockProductRecord>(productReducer.places.productFromId, productId);
