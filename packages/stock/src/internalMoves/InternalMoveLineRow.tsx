/*
 * Maps a line and its move to the props of InternalMoveLineCard. The status comes from the move,
 * the locations, quantities and availability from the line, and getShownQty needs both to choose
 * the moved quantity. Since memo compares props by identity, a row is drawn again when its line,
 * move, onOpen or style is another object.
 */
import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import { getShownQty } from '../moveLines/getShownQty';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { InternalMoveLineCard } from './InternalMoveLineCard';

/** A line as its move shows it, on the details and in the list of lines. */
export const InternalMoveLineRow = memo(function InternalMoveLineRow({
  owner: move,
  record: line,
  onOpen,
  style,
}: RecordCardProps<StockMoveLineRecord, StockMoveRecord>) {
  return (
    <InternalMoveLineCard
      productName={line.product?.fullName}
      internalMoveStatus={move.statusSelect}
      fromStockLocation={line.fromStockLocation?.name}
      toStockLocation={line.toStockLocation?.name}
      expectedQty={line.qty}
      movedQty={getShownQty(line, move)}
      trackingNumber={line.trackingNumber?.trackingNumberSeq}
      locker={line.locker}
      availability={line.availableStatusSelect}
      stockMoveLineId={line.id}
      onPress={() => onOpen(line)}
      style={style}
    />
  );
});
