/*
 * Wraps the stock package's tracking number picker and turns its choice into a store action that
 * writes the number to one stock move line. The ids and versions of that line and of its order
 * stay together in the rest props and go into the action unchanged.
 */
import { useDispatch } from '@yav/core';
import { ProductTrackingNumberSelect } from '@yav/stock';
import type { OrderVersion } from './prodProductApi';
import { addTrackingNumberToConsumedProduct } from './prodProductSlice';

type ConsumedProductTrackingNumberSelectProps = OrderVersion & {
  product?: { id: number } | null;
  stockMoveLineId: number;
  stockMoveLineVersion?: number;
  visible: boolean;
};

/** Asks which pieces of a tracked product were taken. */
export function ConsumedProductTrackingNumberSelect({
  product,
  visible,
  ...line
}: ConsumedProductTrackingNumberSelectProps) {
  const dispatch = useDispatch();
  return (
    <ProductTrackingNumberSelect
      product={product}
      visible={visible}
      trackingScanKey="tracking_consumed-product-select"
      onAddTrackingNumber={(trackingNumber) =>
        dispatch(addTrackingNumberToConsumedProduct({ ...line, trackingNumber }))
      }
    />
  );
}
