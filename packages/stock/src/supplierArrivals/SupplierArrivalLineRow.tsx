import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { SupplierArrivalLineActionCard } from './SupplierArrivalLineActionCard';

/** A line as its arrival shows it, on the details and in the list of lines. */
export const SupplierArrivalLineRow = memo(function SupplierArrivalLineRow({
  owner: arrival,
  record: line,
  onOpen,
  style,
}: RecordCardProps<StockMoveLineRecord, StockMoveRecord>) {
  return (
    <SupplierArrivalLineActionCard
      supplierArrival={arrival}
      supplierArrivalLine={line}
      handleShowLine={onOpen}
      styleCard={style}
    />
  );
});
