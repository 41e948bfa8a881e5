/*
 * Lists the internal moves. The table tells the common RecordListScreen where the moves are held,
 * how a row is drawn, which filters there are and which screen a press opens.
 */
import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  selectionFilter,
} from '@yav/core';
import { memo } from 'react';
import { displayStockMoveSeq } from '../moveLines/displayStockMoveSeq';
import { getMoveCard } from '../moveLines/getMoveCard';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { InternalMoveCard } from './InternalMoveCard';
import { internalMoveReducer } from './internalMoveSlice';

/**
 * The props after the spread win over those of the same name from getMoveCard, so keep the spread
 * first.
 */
const MoveRow = memo(({ record: move, onOpen }: RecordCardProps<StockMoveRecord>) => (
  <InternalMoveCard
    {...getMoveCard(move)}
    name={move.stockMoveSeq}
    fromStockLocation={move.fromStockLocation?.name}
    toStockLocation={move.toStockLocation?.name}
    availability={move.availableStatusSelect}
    onPress={() => onOpen(move)}
  />
));

/**
 * param has to be the name that the opened screen reads from its route, here internalMoveId. The
 * two location filters use the same search bar, so each has its own scan key.
 */
const MOVES: RecordListTable<StockMoveRecord> = {
  place: internalMoveReducer.places.internalMoveList,
  Card: MoveRow,
  screen: 'InternalMoveDetailsGeneralScreen',
  param: 'internalMoveId',
  placeholder: 'Stock_Ref',
  displayRecord: displayStockMoveSeq,
  filters: [
    recordFilter('fromStockLocationId', StockLocationSearchBar, {
      placeholderKey: 'Stock_OriginalStockLocation',
      scanKey: 'stock-original-location_internal-move-list',
    }),
    recordFilter('toStockLocationId', StockLocationSearchBar, {
      placeholderKey: 'Stock_DestinationStockLocation',
      scanKey: 'stock-destination-location_internal-move-list',
      secondFilter: true,
    }),
    selectionFilter('statusList', { type: 'StockMove', keys: ['Draft', 'Planned', 'Realized'] }),
  ],
};

/**
 * The table is built once outside the component, so each render passes the same object.
 */
export const InternalMoveListScreen = () => <RecordListScreen table={MOVES} />;
