/*
 * Draws the button that adds a new line to a delivery. On press it builds the line with getNewLine
 * from the delivery and the entered values, adds the source location and hands the result to
 * addNewCustomerDeliveryLine.
 */
import { getNewLine } from '../moveLines/getNewLine';
import { MoveSaveButton } from '../moveLines/MoveSaveButton';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import { customerDeliveryKind } from './customerDeliveryKind';
import { addNewCustomerDeliveryLine } from './customerDeliverySlice';

type CustomerDeliveryLineCreationButtonProps = {
  customerDelivery: StockMoveRecord;
  product?: StockProductRecord;
  realQty: number;
  trackingNumber?: { id: number } | null;
  fromStockLocation?: { id: number } | null;
  visible?: boolean;
};

/**
 * The rest object holds product, realQty and trackingNumber, and goes to getNewLine whole. A prop
 * added to the type lands there too unless it is taken out here.
 */
export const CustomerDeliveryLineCreationButton = ({
  customerDelivery,
  fromStockLocation,
  visible = true,
  ...line
}: CustomerDeliveryLineCreationButtonProps) =>
  visible ? (
    <MoveSaveButton
      kind={customerDeliveryKind}
      moveId={customerDelivery.id}
      title="Base_Add"
      write={() =>
        addNewCustomerDeliveryLine({
          ...getNewLine(customerDelivery, line),
          fromStockLocationId: fromStockLocation?.id,
        })
      }
    />
  ) : null;
