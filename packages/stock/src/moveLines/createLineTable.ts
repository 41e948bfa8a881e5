import { type RecordListTable, rowChipsFilter } from '@yav/core';
import { displayLine } from './displayLine';
import { StockMoveLine } from './StockMoveLine';
import type { StockMoveLineRecord } from './StockMoveLineRecord';
import type { StockMoveRecord } from './StockMoveRecord';
import { type LineRoutes, useLineOpening } from './useLineOpening';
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
  ...table,
  placeholder: 'Stock_SearchLine',
  displayRecord: displayLine,
  foldsSearch: true,
  filters: FILTERS,
  useRows: (lines, move) => useLockers(lines, move[location]?.id ?? null),
  useOpening: (move) => {
    const { openLine, openFoundLine } = useLineOpening(routes, move);
    return { openRecord: openLine, openFound: openFoundLine };
  },
});
