import type { StockMoveLineRecord } from './StockMoveLineRecord';

export const isLineIncomplete = ({ realQty, qty }: StockMoveLineRecord): boolean =>
  realQty == null || Number(realQty) < Number(qty);
