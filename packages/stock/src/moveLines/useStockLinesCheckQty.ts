import { useEffect, useState } from 'react';
import { checkQuantityApi, type StockLineQuantityCheck } from './checkQuantityApi';

type LineCheck = { lineId: number; check: StockLineQuantityCheck | null };

/** Asks once for each line shown whether the stock can serve it; null while that isn't known. */
export function useStockLinesCheckQty(
  stockMoveLineId?: number | null,
): StockLineQuantityCheck | null {
  const [known, setKnown] = useState<LineCheck | null>(null);

  useEffect(() => {
    if (!stockMoveLineId) return;
    let isWanted = true;
    const keep = (check: StockLineQuantityCheck | null) => {
      if (isWanted) setKnown({ lineId: stockMoveLineId, check });
    };
    checkQuantityApi({ stockMoveLineId }).then(
      ({ data }) => keep((data as any)?.object ?? null),
      () => keep(null),
    );
    return () => {
      isWanted = false;
    };
  }, [stockMoveLineId]);

  // The check of the line shown before must never stand beside this one.
  const isOther = Boolean(stockMoveLineId) && known?.lineId !== stockMoveLineId;
  return isOther ? null : (known?.check ?? null);
}
