/*
 * Turns a line and the delivery that owns it into the props of the delivery line card. The
 * delivery is needed as well as the line, because its status decides whether availability is shown
 * and getShownQty takes both to give the picked quantity.
 */
import { type RecordCardProps, useTypes } from '@yav/core';
import { memo } from 'react';
import { getShownQty } from '../moveLines/getShownQty';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { CustomerDeliveryLineCard } from './CustomerDeliveryLineCard';

/** A line as its delivery shows it, on the details and in the list of lines. */
export const CustomerDeliveryLineRow = memo(function CustomerDeliveryLineRow({
  owner: delivery,
  record: line,
  onOpen,
  style,
}: RecordCardProps<StockMoveLineRecord, StockMoveRecord>) {
  const { StockMove } = useTypes();
  // Availability is dropped once the delivery is realized. While the types are not loaded, a
  // delivery with a status counts as not realized, so availability still shows.
  const isRealized = delivery.statusSelect === StockMove?.statusSelect.Realized;
  return (
    <CustomerDeliveryLineCard
      productName={line.product?.fullName}
      stockLocationName={line.fromStockLocation?.name}
      askedQty={line.qty}
      pickedQty={getShownQty(line, delivery)}
      trackingNumber={line.trackingNumber}
      locker={line.locker}
      availability={isRealized ? null : line.availableStatusSelect}
      stockMoveLineId={line.id}
      onPress={() => onOpen(line)}
      style={style}
    />
  );
});
