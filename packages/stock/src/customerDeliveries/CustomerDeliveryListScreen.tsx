import {
  type ChipItem,
  SearchListView,
  SelectionChips,
  type ServerRecord,
  useRecordOpening,
  useSelector,
  useTranslator,
  useTypes,
} from '@yav/core';
import { Screen } from '@yav/ui';
import { useCallback, useMemo, useState } from 'react';
import { displayStockMoveSeq } from '../moveLines/displayStockMoveSeq';
import { StockMove } from '../moveLines/StockMove';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { PartnerSearchBar } from '../partners/PartnerSearchBar';
import type { StockLocationRecord } from '../stockLocations/StockLocationRecord';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { CustomerDeliveryCard } from './CustomerDeliveryCard';
import { searchDeliveries } from './customerDeliverySlice';

export function CustomerDeliveryListScreen() {
  const { t } = useTranslator();
  const { statusSelect } = useTypes().StockMove ?? {};
  const deliveries = useSelector((state) => state.customerDelivery);
  const { openRecord, openings } = useRecordOpening(
    'CustomerDeliveryDetailScreen',
    'customerDeliveryId',
  );
  const [stockLocation, setStockLocation] = useState<StockLocationRecord | null>(null);
  const [client, setClient] = useState<ServerRecord | null>(null);
  const [statusList, setStatusList] = useState<ChipItem[]>([]);

  const filters = useMemo(
    () => ({ fromStockLocationId: stockLocation?.id, partnerId: client?.id, statusList }),
    [stockLocation, client, statusList],
  );
  const offeredStatuses = useMemo(
    () => [statusSelect?.Planned, statusSelect?.Realized],
    [statusSelect],
  );
  const renderDelivery = useCallback(
    ({ item: delivery }: { item: StockMoveRecord }) => (
      <CustomerDeliveryCard
        reference={delivery.stockMoveSeq}
        client={delivery.partner?.fullName}
        status={delivery.statusSelect}
        date={StockMove.getStockMoveDate(delivery.statusSelect, delivery)}
        origin={delivery.origin}
        availability={delivery.availableStatusSelect}
        onPress={() => openRecord(delivery)}
      />
    ),
    [openRecord],
  );

  return (
    <Screen removeSpaceOnTop>
      <SearchListView<StockMoveRecord>
        list={deliveries.deliveryList}
        loading={deliveries.loadingList}
        moreLoading={deliveries.moreLoading}
        isListEnd={deliveries.isListEnd}
        sliceFunction={searchDeliveries}
        sliceFunctionData={filters}
        searchPlaceholder={t('Stock_Ref')}
        scanKeySearch="reference_customer-delivery-list"
        displaySearchValue={displayStockMoveSeq}
        onChangeSearchValue={openRecord}
        searchNavigate={openings}
        headerChildren={
          <>
            <StockLocationSearchBar
              defaultValue={stockLocation}
              onChange={setStockLocation}
              scanKey="stock-location_customer-delivery-list"
            />
            <PartnerSearchBar
              placeholderKey="Stock_Customer"
              defaultValue={client}
              onChange={setClient}
            />
          </>
        }
        chipComponent={
          <SelectionChips
            selection={statusSelect}
            values={offeredStatuses}
            selectedItems={statusList}
            onChange={setStatusList}
          />
        }
        renderListItem={renderDelivery}
      />
    </Screen>
  );
}
