/*
 * Lists the customer deliveries, with search by reference and filters on source location, partner
 * and status. The table description ties the list in the store to the row that draws a delivery
 * and to the screen that a press opens.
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
import { CustomerDeliveryCard } from './CustomerDeliveryCard';
import { customerDeliveryReducer } from './customerDeliverySlice';

/**
 * Memoized, so a row is drawn again only when its props change. The client and availability come
 * after the shared card props and win over them.
 */
const DeliveryRow = memo(({ record: delivery, onOpen }: RecordCardProps<StockMoveRecord>) => (
  <CustomerDeliveryCard
    {...getMoveCard(delivery)}
    client={delivery.partner?.fullName}
    availability={delivery.availableStatusSelect}
    onPress={() => onOpen(delivery)}
  />
));

/**
 * Built once outside the component, so the table keeps its identity between renders. The names
 * fromStockLocationId and partnerId have to match those that searchDeliveries takes apart, and
 * param has to match the route param of the details screen.
 */
const DELIVERIES: RecordListTable<StockMoveRecord> = {
  place: customerDeliveryReducer.places.deliveryList,
  Card: DeliveryRow,
  screen: 'CustomerDeliveryDetailScreen',
  param: 'customerDeliveryId',
  placeholder: 'Stock_Ref',
  scanKey: 'reference_customer-delivery-list',
  displayRecord: displayStockMoveSeq,
  emptiesSearch: true,
  filters: [
    recordFilter('fromStockLocationId', StockLocationSearchBar, {
      scanKey: 'stock-location_customer-delivery-list',
    }),
    recordFilter('partnerId', PartnerSearchBar),
    selectionFilter('statusList', { type: 'StockMove', keys: ['Planned', 'Realized'] }),
  ],
};

export const CustomerDeliveryListScreen = () => <RecordListScreen table={DELIVERIES} />;
