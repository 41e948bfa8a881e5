import { StockMoveLine } from './StockMoveLine';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';

/** The done quantity of a line: 0 for as long as it is only the server's proposal. */
export const getShownQty = (line: StockMoveLineRecord, move: StockMoveRecord): number =>
  StockMoveLine.hideLineQty(line, move) ? 0 : Number(line.realQty ?? 0);
