import { getOwnedValue, getOwnerId, useDispatch, useReadInFront, useSelector } from '@yav/core';
import { useCallback } from 'react';
import type { ProductStockIndicators } from './ProductStockIndicators';
import { FIGURES_OWNER, fetchProductIndicators } from './productIndicatorsSlice';

export type StockPlace = {
  productId?: number | null;
  companyId?: number | null;
  stockLocationId?: number | null;
};

/** The figures that the store holds, if they are those of this product, company and location. */
export function useHeldIndicators(place: StockPlace): ProductStockIndicators | undefined {
  const figures = useSelector((state) =>
    getOwnedValue<ProductStockIndicators>(
      state.productIndicators,
      'productIndicators',
      getOwnerId(place, FIGURES_OWNER),
    ),
  );
  return figures?.id === place.productId ? figures : undefined;
}

/**
 * The stock of a product for a company and location, read whenever the screen comes to the front:
 * another screen may have asked for another product's. Without a product nothing is asked.
 */
export function useProductIndicators({
  productId,
  companyId,
  stockLocationId,
  version,
}: StockPlace & {
  /** The product's. */
  version?: number;
}) {
  const dispatch = useDispatch();
  const refresh = useCallback(() => {
    if (productId == null) return;
    dispatch(fetchProductIndicators({ productId, companyId, stockLocationId, version }));
  }, [dispatch, productId, companyId, stockLocationId, version]);

  useReadInFront(refresh);

  return { indicators: useHeldIndicators({ productId, companyId, stockLocationId }), refresh };
}
