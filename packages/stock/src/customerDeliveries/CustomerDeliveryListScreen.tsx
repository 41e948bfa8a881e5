import { type RecordCardProps, RecordListScreen, type RecordListTable } from '@yav/core';
import { memo } from 'react';
import { displayStockMoveSeq } from '../moveLines/displayStockMoveSeq';
import { StockMove } from '../moveLines/StockMove';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { PartnerSearchBar } from '../partners/PartnerSearchBar';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { CustomerDeliveryCard } from './CustomerDeliveryCard';
import { searchDeliveries } from './customerDeliverySlice';

const DeliveryRow = memo(({ record: delivery, onOpen }: RecordCardProps<StockMoveRecord>) => (
  <CustomerDeliveryCard
    reference={delivery.stockMoveSeq}
    client={delivery.partner?.fullName}
    status={delivery.statusSelect}
    date={StockMove.getStockMoveDate(delivery.statusSelect, delivery)}
    origin={delivery.origin}
    availability={delivery.availableStatusSelect}
    onPress={() => onOpen(delivery)}
  />
));

const DELIVERIES: RecordListTable<StockMoveRecord> = {
  storeKey: 'customerDelivery',
  list: 'deliveryList',
  loading: 'loadingList',
  search: searchDeliveries,
  screen: 'CustomerDeliveryDetailScreen',
  param: 'customerDeliveryId',
  Card: DeliveryRow,
  placeholder: 'Stock_Ref',
  scanKey: 'reference_customer-delivery-list',
  displayRecord: displayStockMoveSeq,
  pickers: [
    {
      filter: 'fromStockLocationId',
      Picker: StockLocationSearchBar,
      props: { scanKey: 'stock-location_customer-delivery-list' },
    },
    { filter: 'partnerId', Picker: PartnerSearchBar, props: { placeholderKey: 'Stock_Customer' } },
  ],
  statuses: { typeKey: 'StockMove', keys: ['Planned', 'Realized'] },
};

export const CustomerDeliveryListScreen = () => <RecordListScreen table={DELIVERIES} />;
