import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  selectionFilter,
  useIsFocused,
  useTypes,
} from '@yav/core';
import { memo, useState } from 'react';
import { ProductSearchBar } from '../products/ProductSearchBar';
import { StockLocationSearchBar } from '../stockLocations/StockLocationSearchBar';
import { StockCorrectionCard } from './StockCorrectionCard';
import type { StockCorrectionRecord } from './StockCorrectionRecord';
import { stockCorrectionReducer } from './stockCorrectionSlice';

const CorrectionRow = memo(function CorrectionRow({
  record: correction,
  onOpen,
}: RecordCardProps<StockCorrectionRecord>) {
  const { StockCorrection } = useTypes();
  const { statusSelect, createdOn, validationDateT } = correction;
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

const CORRECTIONS: RecordListTable<StockCorrectionRecord> = {
  place: stockCorrectionReducer.places.stockCorrectionList,
  Card: CorrectionRow,
  screen: 'StockCorrectionDetailsScreen',
  param: 'stockCorrectionId',
  filters: [
    recordFilter('stockLocationId', StockLocationSearchBar, {
      scanKey: 'stock-location_stock-correction-list',
    }),
    recordFilter('productId', ProductSearchBar, { scanKey: 'product_stock-correction-list' }),
    selectionFilter('statusList', { type: 'StockCorrection' }),
  ],
};

/** Whoever comes back finds all corrections: the filters are for one look only. */
export function StockCorrectionListScreen() {
  const isFocused = useIsFocused();
  const [visit, setVisit] = useState({ number: 0, isFocused });
  if (visit.isFocused !== isFocused) {
    setVisit({ number: visit.number + (isFocused ? 0 : 1), isFocused });
  }
  return <RecordListScreen key={visit.number} table={CORRECTIONS} />;
}
