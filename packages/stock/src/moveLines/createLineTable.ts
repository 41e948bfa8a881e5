import { type RecordListTable, rowChipsFilter } from '@yav/core';
import { getLineBasics } from './getLineBasics';
import { StockMoveLine } from './StockMoveLine';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';
import type { LineRoutes } from './useLineOpening';
import { useLockers } from './useLinesWithRacks';
import { useMoveLineStatusItems } from './useMoveLineStatusItems';

type LineTable = RecordListTable<StockMoveLineRecord, StockMoveRecord>;

type LineTableOptions = Required<Pick<LineTable, 'place' | 'Card' | 'scanKey'>> & {
  routes: LineRoutes;
  /** Where the move's goods stand on a shelf. */
  location: 'fromStockLocation' | 'toStockLocation';
};

const FILTERS = [
  rowChipsFilter<StockMoveLineRecord, StockMoveRecord>('status', {
    useItems: useMoveLineStatusItems,
    getKey: StockMoveLine.getStockMoveLineStatus,
  }),
];

/** The lines of a kind of stock move. */
export const createLineTable = ({ routes, location, ...table }: LineTableOptions): LineTable => ({
  ...getLineBasics(routes),
  ...table,
  filters: FILTERS,
  useRows: (lines, move, ...reread) => useLockers(lines, move[location]?.id ?? null, ...reread),
});
