import { useTypes } from '@yav/core';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { getShownQty } from '../moveLines/getShownQty';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { CustomerDeliveryLineCard } from './CustomerDeliveryLineCard';

type CustomerDeliveryLineRowProps = {
  customerDelivery: StockMoveRecord;
  line: StockMoveLineRecord;
  onOpen: (line: StockMoveLineRecord) => void;
  style?: StyleProp<ViewStyle>;
};

/** A line as its delivery shows it, on the details and in the list of lines. */
export const CustomerDeliveryLineRow = memo(function CustomerDeliveryLineRow({
  customerDelivery,
  line,
  onOpen,
  style,
}: CustomerDeliveryLineRowProps) {
  const { StockMove } = useTypes();
  const isRealized = customerDelivery.statusSelect === StockMove?.statusSelect.Realized;
  return (
    <CustomerDeliveryLineCard
      productName={line.product?.fullName}
      stockLocationName={line.fromStockLocation?.name}
      askedQty={line.qty}
      pickedQty={getShownQty(line, customerDelivery)}
      trackingNumber={line.trackingNumber}
      locker={line.locker}
      availability={isRealized ? null : line.availableStatusSelect}
      stockMoveLineId={line.id}
      onPress={() => onOpen(line)}
      style={style}
    />
  );
});
