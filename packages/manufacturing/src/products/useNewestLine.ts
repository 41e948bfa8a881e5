import { useSelector, useStoredList } from '@yav/core';
import type { ProdProductLine } from './ProdProductLine';
import type { ProductKind } from './ProductKind';

const versionOf = ({ stockMoveLineVersion }: ProdProductLine) => stockMoveLineVersion ?? -1;

/**
 * The line that a screen was opened with, in its newest known state: the list may have been read
 * since, and a tracking number given to the line. A write with an older version is refused.
 */
export function useNewestLine(
  { lines }: ProductKind,
  given: ProdProductLine | undefined,
  manufOrderId: number,
): ProdProductLine | undefined {
  const { rows } = useStoredList(lines, manufOrderId);
  const tracked = useSelector((state) => state.prodProducts.consumedProductStockMoveLine);
  if (!given) return undefined;

  const listed = rows.find(({ id }) => id === given.id);
  const newest = listed && versionOf(listed) >= versionOf(given) ? listed : given;
  const isTrackedNewer =
    tracked?.id === given.stockMoveLineId && (tracked.version ?? -1) > versionOf(newest);
  return isTrackedNewer
    ? {
        ...newest,
        stockMoveLineVersion: tracked.version,
        trackingNumber: tracked.trackingNumber,
      }
    : newest;
}
