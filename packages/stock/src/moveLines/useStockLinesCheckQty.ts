import { useAnswer } from '@yav/core';
import { useMemo, useState } from 'react';
import { checkQuantityApi, type StockLineQuantityCheck } from './checkQuantityApi';

/** Asks once for each line shown whether the stock can serve it; null while that isn't known. */
export function useStockLinesCheckQty(
  stockMoveLineId?: number | null,
): StockLineQuantityCheck | null {
  // What is known of a line stays when it is named no more.
  const [lineId, setLineId] = useState(stockMoveLineId);
  if (stockMoveLineId && stockMoveLineId !== lineId) setLineId(stockMoveLineId);

  const ask = useMemo(
    () =>
      lineId
        ? async (): Promise<StockLineQuantityCheck | undefined> =>
            (await checkQuantityApi({ stockMoveLineId: lineId })).data?.object
        : null,
    [lineId],
  );
  return useAnswer(ask).answer ?? null;
}
