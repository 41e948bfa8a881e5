import { type ServerRecord, useAnswer, useSelector } from '@yav/core';
import { useMemo } from 'react';
import { useProductIndicators } from '../productStock/useProductIndicators';
import { searchTrackedStock } from '../stockLocations/stockLocationLineApi';

type CountedStock = {
  product?: ServerRecord | null;
  trackingNumber?: { id: number } | null;
  stockLocation?: { id: number } | null;
};

/**
 * What the database holds of what is being counted: of one tracking number where there is one, else
 * of the whole product. Undefined until it is read; null where there is nothing to be read.
 */
export function useRecordedQuantity({ product, trackingNumber, stockLocation }: CountedStock) {
  const trackingNumberId = trackingNumber?.id;
  const stockLocationId = stockLocation?.id;

  const { indicators } = useProductIndicators({
    productId: stockLocation && !trackingNumber ? product?.id : null,
    version: product?.version ?? product?.$version,
    companyId: useSelector(({ user }) => user.user.activeCompany?.id),
    stockLocationId,
  });
  const ask = useMemo(
    () =>
      trackingNumberId == null || stockLocationId == null
        ? null
        : async () => {
            const reply = await searchTrackedStock({ trackingNumberId, stockLocationId });
            return reply?.data?.data?.[0]?.currentQty ?? null;
          },
    [trackingNumberId, stockLocationId],
  );
  const { answer, hasFailed } = useAnswer<number | string | null>(ask);

  if (!trackingNumber) return indicators && (indicators.realQty ?? 0);
  return hasFailed ? null : answer;
}
