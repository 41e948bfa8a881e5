import { useDispatch } from '@yav/core';
import { ProductTrackingNumberSelect } from '../products/ProductTrackingNumberSelect';
import type { InventoryLineRecord } from './InventoryRecord';
import { addTrackingNumberToInventoryLine } from './inventoryLineSlice';

type InventoryLineTrackingNumberSelectProps = {
  product?: { id: number };
  inventoryLine: InventoryLineRecord;
  visible: boolean;
};

export function InventoryLineTrackingNumberSelect({
  product,
  inventoryLine: { id: inventoryLineId, version },
  visible,
}: InventoryLineTrackingNumberSelectProps) {
  const dispatch = useDispatch();
  return (
    <ProductTrackingNumberSelect
      product={product}
      visible={visible}
      trackingScanKey="tracking_inventory-line-select"
      onAddTrackingNumber={(trackingNumber) =>
        dispatch(addTrackingNumberToInventoryLine({ inventoryLineId, version, trackingNumber }))
      }
    />
  );
}
