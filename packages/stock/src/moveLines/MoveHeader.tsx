import { StockMove } from './StockMove';
import { StockMoveHeader } from './StockMoveHeader';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';

type MoveHeaderProps = {
  move: StockMoveRecord;
  /** On the screens about one line. */
  line?: StockMoveLineRecord;
  /** Has the server check whether the stock can serve the line. */
  isStockChecked?: boolean;
};

/** The band of a move, or of one of its lines. */
export const MoveHeader = ({ move, line, isStockChecked = false }: MoveHeaderProps) => (
  <StockMoveHeader
    reference={move.stockMoveSeq}
    status={move.statusSelect}
    date={StockMove.getStockMoveDate(move.statusSelect, move)}
    lineRef={line?.name}
    availability={(line ?? move).availableStatusSelect}
    stockMoveLineId={isStockChecked ? line?.id : undefined}
  />
);
