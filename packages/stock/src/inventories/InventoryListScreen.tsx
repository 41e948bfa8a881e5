import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  selectionFilter,
  useNavigation,
  useTypes,
} from '@yav/core';
import { memo, useMemo } from 'react';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { displayInventorySeq } from './displayInventorySeq';
import { Inventory } from './Inventory';
import { InventoryCard } from './InventoryCard';
import type { InventoryRecord } from './InventoryRecord';
import { inventoryReducer } from './inventorySlice';

const InventoryRow = memo(({ record: inventory, onOpen }: RecordCardProps<InventoryRecord>) => (
  <InventoryCard
    reference={inventory.inventorySeq}
    status={inventory.statusSelect}
    date={Inventory.getDate(inventory)}
    stockLocation={inventory.stockLocation?.name}
    onPress={() => onOpen(inventory)}
  />
));

/** One that is still to come has a screen of its own. */
function useInventoryOpening() {
  const { navigate } = useNavigation();
  const Planned = useTypes().Inventory?.statusSelect.Planned;
  return useMemo(
    () => ({
      openRecord: ({ id: inventoryId, statusSelect }: InventoryRecord) =>
        navigate(
          statusSelect === Planned
            ? 'InventoryPlannedDetailsScreen'
            : 'InventoryStartedDetailsScreen',
          { inventoryId },
        ),
    }),
    [navigate, Planned],
  );
}

const INVENTORIES: RecordListTable<InventoryRecord> = {
  place: inventoryReducer.places.inventoryList,
  Card: InventoryRow,
  useOpening: useInventoryOpening,
  placeholder: 'Stock_Ref',
  displayRecord: displayInventorySeq,
  emptiesSearch: true,
  filters: [
    recordFilter('stockLocationId', StockLocationSearchBar, {
      scanKey: 'stock-location_inventory-list',
    }),
    selectionFilter('statusList', { type: 'Inventory' }),
  ],
};

export const InventoryListScreen = () => <RecordListScreen table={INVENTORIES} />;
