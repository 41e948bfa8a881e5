import { displayLine } from './displayLine';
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
  /** Names the line's product, where nothing else on the screen does. */
  isProductNamed?: boolean;
};

/** The band of a move, or of one of its lines. */
export function MoveHeader({
  move,
  line,
  isStockChecked = false,
  isProductNamed = false,
}: MoveHeaderProps) {
  const lineTexts = line ? [line.name, isProductNamed && displayLine(line)].filter(Boolean) : [];
  return (
    <StockMoveHeader
      reference={move.stockMoveSeq}
      status={move.statusSelect}
      date={StockMove.getStockMoveDate(move.statusSelect, move)}
      lineRef={lineTexts.length > 0 ? lineTexts.join(' - ') : undefined}
      availability={(line ?? move).availableStatusSelect}
      stockMoveLineId={isStockChecked ? line?.id : undefined}
    />
  );
}
