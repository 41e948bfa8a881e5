/*
 * Lists the supplier arrivals and opens the details of the one that is pressed. The screen itself
 * is only a table handed to `RecordListScreen`: the table names the place in the store, the row
 * component, the target screen and the filters.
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
import { PartnerSearchBar } from '../partners/PartnerSearchBar';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { SupplierArrivalCard } from './SupplierArrivalCard';
import { supplierArrivalReducer } from './supplierArrivalSlice';

/**
 * The spread comes first, so `client` and `onPress` win over anything of the same name from
 * `getMoveCard`.
 */
const ArrivalRow = memo(({ record: arrival, onOpen }: RecordCardProps<StockMoveRecord>) => (
  <SupplierArrivalCard
    {...getMoveCard(arrival)}
    client={arrival.partner?.fullName}
    onPress={() => onOpen(arrival)}
  />
));

/**
 * The keys `toStockLocationId` and `partnerId` must match the fields that `searchSupplierArrivals`
 * takes out of its search, and `param` the parameter declared for the details screen.
 */
const ARRIVALS: RecordListTable<StockMoveRecord> = {
  place: supplierArrivalReducer.places.supplierArrivalsList,
  Card: ArrivalRow,
  screen: 'SupplierArrivalDetailsScreen',
  param: 'supplierArrivalId',
  placeholder: 'Stock_Ref',
  displayRecord: displayStockMoveSeq,
  emptiesSearch: true,
  filters: [
    recordFilter('toStockLocationId', StockLocationSearchBar, {
      scanKey: 'stock-location_supplier-arrival-list',
    }),
    recordFilter('partnerId', PartnerSearchBar, {
      isClient: false,
      placeholderKey: 'Stock_Supplier',
    }),
    selectionFilter('statusList', { type: 'StockMove', keys: ['Planned', 'Realized'] }),
  ],
};

export const SupplierArrivalListScreen = () => <RecordListScreen table={ARRIVALS} />;
