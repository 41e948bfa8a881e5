import { StockMove } from './StockMove';
import type { StockMoveRecord } from './StockMoveRecord';

/** What the cards of all kinds of moves show. */
export const getMoveCard = (move: StockMoveRecord) => ({
  reference: move.stockMoveSeq,
  status: move.statusSelect,
  date: StockMove.getStockMoveDate(move.statusSelect, move),
  origin: move.origin,
});
