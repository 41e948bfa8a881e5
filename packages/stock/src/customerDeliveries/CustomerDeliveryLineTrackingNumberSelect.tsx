/*
 * Binds the shared tracking number select to delivery lines: the number chosen is written with
 * addTrackingNumberToCustomerDeliveryLine.
 */
import { MoveLineTrackingNumberSelect } from '../moveLines/MoveLineTrackingNumberSelect';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import { addTrackingNumberToCustomerDeliveryLine } from './customerDeliveryLineSlice';

type CustomerDeliveryLineTrackingNumberSelectProps = {
  product?: StockProductRecord;
  customerDeliveryLine: StockMoveLineRecord;
  visible: boolean;
};

/**
 * Renames customerDeliveryLine to the line prop of the shared select; product and visible pass
 * through unchanged, so the caller decides when it appears.
 */
export const CustomerDeliveryLineTrackingNumberSelect = ({
  customerDeliveryLine,
  ...select
}: CustomerDeliveryLineTrackingNumberSelectProps) => (
  <MoveLineTrackingNumberSelect
    {...select}
    line={customerDeliveryLine}
    write={addTrackingNumberToCustomerDeliveryLine}
    trackingScanKey="tracking_customer-delivery-line-select"
  />
);
