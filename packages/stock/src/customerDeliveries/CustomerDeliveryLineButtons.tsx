/*
 * Draws the button that saves the picked quantity and the source location of an existing line, or
 * nothing when the caller hides it or the delivery is realized. The write closure reads the props
 * of the latest render, so a press sends the quantity and location shown then.
 */
import { useTypes } from '@yav/core';
import { MoveSaveButton } from '../moveLines/MoveSaveButton';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import { customerDeliveryKind } from './customerDeliveryKind';
import { updateCustomerDeliveryLine } from './customerDeliveryLineSlice';

type CustomerDeliveryLineButtonsProps = {
  customerDelivery: StockMoveRecord;
  /**
   * Its id and version both go with the write, so pass the line as it was last read.
   */
  customerDeliveryLine: StockMoveLineRecord;
  realQty: number;
  fromStockLocation?: { id: number } | null;
  visible?: boolean;
};

export function CustomerDeliveryLineButtons({
  customerDelivery,
  customerDeliveryLine,
  realQty,
  fromStockLocation,
  visible = true,
}: CustomerDeliveryLineButtonsProps) {
  const { StockMove } = useTypes();
  // Without loaded types the right side is undefined, so a delivery that has a status still gets
  // its button.
  if (!visible || customerDelivery.statusSelect === StockMove?.statusSelect.Realized) return null;

  return (
    <MoveSaveButton
      kind={customerDeliveryKind}
      moveId={customerDelivery.id}
      title="Base_Validate"
      write={() =>
        updateCustomerDeliveryLine({
          stockMoveLineId: customerDeliveryLine.id,
          version: customerDeliveryLine.version,
          realQty,
          fromStockLocationId: fromStockLocation?.id,
        })
      }
    />
  );
}
