import { getTypes, type RecordCardProps, type RecordListTable, rowChipsFilter } from '@yav/core';
import { memo } from 'react';
import { getLineBasics } from '../moveLines/getLineBasics';
import type { LineRoutes } from '../moveLines/useLineOpening';
import { InventoryLineCard } from './InventoryLineCard';
import type { InventoryLineRecord, InventoryRecord } from './InventoryRecord';
import { inventoryLineReducer } from './inventoryLineSlice';
import { getCountState } from './lineCount';
import { useCountStateItems } from './useCountStateItems';

export const INVENTORY_ROUTES: LineRoutes = {
  itemName: 'inventory',
  lineName: 'inventoryLine',
  lineDetailsScreen: 'InventoryLineDetailsScreen',
  selectProductScreen: 'InventorySelectProductScreen',
  selectTrackingScreen: 'InventorySelectTrackingScreen',
  verificationSetting: 'isVerifyInventoryLineEnabled',
  productScanKey: 'product_inventory-select',
  trackingNumberScanKey: 'tracking_inventory-select',
  get detailStatus() {
    return getTypes().Inventory?.statusSelect.Validated;
  },
};

const LineRow = memo(
  ({ record: line, onOpen, style }: RecordCardProps<InventoryLineRecord, InventoryRecord>) => (
    <InventoryLineCard
      productName={line.product?.fullName}
      currentQty={line.currentQty}
      realQty={line.realQty}
      unit={line.unit?.name}
      locker={line.rack}
      trackingNumber={line.trackingNumber}
      onPress={() => onOpen(line)}
      style={style}
    />
  ),
);

export const INVENTORY_LINES: RecordListTable<InventoryLineRecord, InventoryRecord> = {
  ...getLineBasics(INVENTORY_ROUTES),
  place: inventoryLineReducer.places.inventoryLineList,
  Card: LineRow,
  scanKey: 'trackingNumber-or-product_inventory-line-list',
  filters: [
    rowChipsFilter<InventoryLineRecord>('count', {
      useItems: useCountStateItems,
      getKey: getCountState,
    }),
  ],
};
