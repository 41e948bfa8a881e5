/*
 * Reads the rack of a product at a location, requesting the line and then picking it from the
 * store.
 */
import { useDispatch, useReadInFront, useSelector } from '@yav/core';
import { useCallback } from 'react';
import { fetchStockLocationLine } from '../stockLocations/stockLocationLineSlice';

/** Where a product lies at a location. */
export function useProductLocker(productId?: number, stockLocationId?: number) {
  const dispatch = useDispatch();
  const refresh = useCallback(() => {
    // Both ids are needed, so nothing is requested until they are known.
    if (productId == null || stockLocationId == null) return;
    dispatch(fetchStockLocationLine({ stockId: stockLocationId, productId }));
  }, [dispatch, productId, stockLocationId]);
  useReadInFront(refresh);

  // Matching both ids keeps out lines of another product or place; without a match the locker is
  // undefined.
  const locker = useSelector(
    ({ stockLocationLine }) =>
      stockLocationLine.stockLocationLine.find(
        (line) => line.product?.id === productId && line.stockLocation?.id === stockLocationId,
      )?.rack,
  );
  return { locker, refresh };
}
