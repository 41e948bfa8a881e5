import { useDispatch } from '@yav/core';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import { ProductTrackingNumberSelect } from '../products/ProductTrackingNumberSelect';
import type { StockProductRecord } from '../products/StockProductRecord';
import { addTrackingNumberToCustomerDeliveryLine } from './customerDeliveryLineSlice';

type CustomerDeliveryLineTrackingNumberSelectProps = {
  product?: StockProductRecord;
  customerDeliveryLine: StockMoveLineRecord;
  visible: boolean;
};

export function CustomerDeliveryLineTrackingNumberSelect({
  product,
  customerDeliveryLine,
  visible,
}: CustomerDeliveryLineTrackingNumberSelectProps) {
  const dispatch = useDispatch();
  return (
    <ProductTrackingNumberSelect
      product={product}
      visible={visible}
      trackingScanKey="tracking_customer-delivery-line-select"
      onAddTrackingNumber={(trackingNumber) =>
        dispatch(
          addTrackingNumberToCustomerDeliveryLine({
            stockMoveLineId: customerDeliveryLine.id,
            stockMoveLineVersion: customerDeliveryLine.version,
            trackingNumber,
          }),
        )
      }
    />
  );
}
