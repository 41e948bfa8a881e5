/*
 * Lists the stock corrections, with filters for location, product and status, and opens the
 * details of the one pressed. All that is particular to this list stands in the `CORRECTIONS`
 * table; the shared list screen does the rest and draws each record with `CorrectionRow`.
 */
import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  selectionFilter,
  useTypes,
} from '@yav/core';
import { memo } from 'react';
import { ProductSearchBar } from '../products/ProductSearchBar';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { StockCorrectionCard } from './StockCorrectionCard';
import type { StockCorrectionRecord } from './StockCorrectionRecord';
import { stockCorrectionReducer } from './stockCorrectionSlice';

/**
 * Memoized, so a row is spared when the list renders again with the same record and the same
 * `onOpen`.
 */
const CorrectionRow = memo(function CorrectionRow({
  record: correction,
  onOpen,
}: RecordCardProps<StockCorrectionRecord>) {
  const { StockCorrection } = useTypes();
  const { statusSelect, createdOn, validationDateT } = correction;
  // A draft is dated by its creation, every other status by its validation.
  const isDraft = statusSelect === StockCorrection?.statusSelect.Draft;
  return (
    <StockCorrectionCard
      status={statusSelect}
      productFullname={correction.product?.fullName}
      stockLocation={correction.stockLocation?.name}
      date={isDraft ? createdOn : validationDateT}
      onPress={() => onOpen(correction)}
    />
  );
});

/**
 * `param` has to match the name under which the details screen reads its id, `stockCorrectionId`.
 */
const CORRECTIONS: RecordListTable<StockCorrectionRecord> = {
  place: stockCorrectionReducer.places.stockCorrectionList,
  Card: CorrectionRow,
  screen: 'StockCorrectionDetailsScreen',
  param: 'stockCorrectionId',
  forgetsFilters: true,
  filters: [
    recordFilter('stockLocationId', StockLocationSearchBar, {
      scanKey: 'stock-location_stock-correction-list',
    }),
    recordFilter('productId', ProductSearchBar, { scanKey: 'product_stock-correction-list' }),
    selectionFilter('statusList', { type: 'StockCorrection' }),
  ],
};

export const StockCorrectionListScreen = () => <RecordListScreen table={CORRECTIONS} />;
