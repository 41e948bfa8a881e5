import { useTypes } from '@yav/core';
import { MoveLineQuantityCard } from '../moveLines/MoveLineQuantityCard';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';

type CustomerDeliveryLineQuantityCardProps = {
  customerDelivery: StockMoveRecord;
  /** Absent while the line is being created. */
  customerDeliveryLine?: StockMoveLineRecord | null;
  /** For a line that is being created. */
  unitName?: string;
  realQty: number;
  setRealQty: (quantity: number) => void;
  readonly?: boolean;
};

export function CustomerDeliveryLineQuantityCard({
  customerDelivery,
  customerDeliveryLine,
  unitName,
  realQty,
  setRealQty,
  readonly = false,
}: CustomerDeliveryLineQuantityCardProps) {
  const { StockMove } = useTypes();
  const isRealized = customerDelivery.statusSelect === StockMove?.statusSelect.Realized;
  return (
    <MoveLineQuantityCard
      label="Stock_PickedQty"
      line={customerDeliveryLine}
      unitName={customerDeliveryLine?.unit?.name ?? unitName}
      quantity={realQty}
      setQuantity={setRealQty}
      editable={!readonly && !isRealized}
    />
  );
}
