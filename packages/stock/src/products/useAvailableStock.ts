/*
 * Asks the server for the stock indicators of a product and hands out the available stock as a
 * number.
 */
import { useAnswer } from '@yav/core';
import { useMemo } from 'react';
import type { ProductStockIndicators } from '../productStock/ProductStockIndicators';
import { getProductStockIndicators } from './productApi';

type StockQuestion = {
  productId?: number | null;
  productVersion?: number;
  companyId?: number | null;
  stockLocationId?: number | null;
};

/** How much of a product is free to use; null while that isn't known. */
export function useAvailableStock({
  productId,
  productVersion,
  companyId,
  stockLocationId,
}: StockQuestion): number | null {
  // The function stands for the question, so it may change only with the values it asks about;
  // without the memo each render would pass a new one.
  const ask = useMemo(
    () =>
      productId == null
        ? null
        : async (): Promise<ProductStockIndicators | undefined> => {
            const reply = await getProductStockIndicators({
              productId,
              version: productVersion,
              companyId,
              stockLocationId,
            });
            return reply.data?.object;
          },
    [productId, productVersion, companyId, stockLocationId],
  );
  const availableStock = useAnswer(ask).answer?.availableStock;
  // '3.00' becomes 3. Null is caught first because `Number(null)` is 0, which would read as out of
  // stock.
  return availableStock == null ? null : Number(availableStock);
}
