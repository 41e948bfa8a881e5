import { useDispatch, useRouteRecord, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { fetchProductWithId } from './productSlice';
import type { StockProductRecord } from './StockProductRecord';

/**
 * The product that a screen is about. The store holds one product for all screens, so what it
 * holds may be another screen's: nothing may be written with `record` missing.
 */
export function useProductFromId(productId?: number | null) {
  const dispatch = useDispatch();
  const product: StockProductRecord = useSelector((state) => state.product.productFromId);
  const fetchProduct = useCallback((id: number) => dispatch(fetchProductWithId(id)), [dispatch]);
  return useRouteRecord(productId, product, fetchProduct);
}
