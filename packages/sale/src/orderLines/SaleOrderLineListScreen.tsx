import {
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  RecordScreen,
  type ScreenProps,
  useNavigation,
  useStoredRecord,
} from '@yav/core';
import { memo, useCallback } from 'react';
import { SaleOrderHeader } from '../orderDetails/SaleOrderHeader';
import { SaleOrderPriceDetails } from '../orderDetails/SaleOrderPriceDetails';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { saleOrderReducer } from '../orders/saleOrderSlice';
import { SaleOrderLineCard } from './SaleOrderLineCard';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';
import { saleOrderLineReducer } from './saleOrderLineSlice';

const LineRow = memo(
  ({
    record: line,
    owner: saleOrder,
    onOpen,
  }: RecordCardProps<SaleOrderLineRecord, SaleOrderRecord>) => (
    <SaleOrderLineCard
      {...line}
      unit={line.unit?.name}
      SOinAti={saleOrder.inAti}
      isShowEndOfPackTotal={line.isShowTotal}
      currencySymbol={saleOrder.currency?.symbol}
      onPress={() => onOpen(line)}
    />
  ),
);

function useLineOpening({ id: saleOrderId }: SaleOrderRecord) {
  const { navigate } = useNavigation();
  const openRecord = useCallback(
    (line: SaleOrderLineRecord) =>
      navigate('SaleOrderLineDetailsScreen', { saleOrderLineId: line.id, saleOrderId }),
    [navigate, saleOrderId],
  );
  return { openRecord };
}

const LINES: RecordListTable<SaleOrderLineRecord, SaleOrderRecord> = {
  place: saleOrderLineReducer.places.saleOrderLineList,
  Card: LineRow,
  useOpening: useLineOpening,
};

export function SaleOrderLineListScreen({ route }: ScreenProps<'SaleOrderLineListScreen'>) {
  const source = useStoredRecord<SaleOrderRecord>(
    saleOrderReducer.places.saleOrder,
    route.params.saleOrderId,
  );
  return (
    <RecordScreen source={source} hasOwnScroll>
      {(saleOrder) => (
        // The totals fold away: the lines need the room.
        <RecordList
          table={LINES}
          owner={saleOrder}
          header={<SaleOrderHeader saleOrder={saleOrder} />}
        >
          <SaleOrderPriceDetails saleOrder={saleOrder} />
        </RecordList>
      )}
    </RecordScreen>
  );
}
