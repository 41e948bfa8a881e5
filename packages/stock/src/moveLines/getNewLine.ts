import type { StockProductRecord } from '../products/StockProductRecord';
import type { StockMoveRecord } from './StockMoveRecord';
import type { NewMoveLine } from './stockMoveApi';

type PickedLine = {
  product?: StockProductRecord | null;
  trackingNumber?: { id: number } | null;
  realQty: number;
};

/** What the server is told of a line that nobody had asked for. */
export const getNewLine = (
  move: StockMoveRecord,
  { product, trackingNumber, realQty }: PickedLine,
): NewMoveLine => ({
  stockMoveId: move.id,
  version: move.version,
  productId: product?.id,
  unitId: product?.unit?.id,
  trackingNumberId: trackingNumber?.id ?? null,
  expectedQty: 0,
  realQty,
});
