/*
 * Fetches the catalog entry for the arrival's supplier and the given product, again whenever
 * either id changes.
 */
import { useDispatch, useReadInFront } from '@yav/core';
import { useCallback } from 'react';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { fetchProductForSupplier } from './supplierCatalogSlice';

/** Has `SupplierProductInfo` show what the arrival's supplier calls the product. */
export function useSupplierCatalog({ partner }: StockMoveRecord, productId?: number) {
  const dispatch = useDispatch();
  // Undefined for an arrival without a partner; `searchSupplierProduct` then asks nothing.
  const supplierId = partner?.id;
  useReadInFront(
    useCallback(
      () => dispatch(fetchProductForSupplier({ supplierId, productId })),
      [dispatch, supplierId, productId],
    ),
  );
}
