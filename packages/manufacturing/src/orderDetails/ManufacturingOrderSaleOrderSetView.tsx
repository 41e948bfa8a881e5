/*
 * Shows the full names of an order's sale orders, or nothing if it has none. With one or two of
 * them `onViewAll` stays undefined, which disables the block's way to the full list.
 */
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { MAX_REFERENCES, ReferenceBlock } from './ReferenceBlock';

type ManufacturingOrderSaleOrderSetViewProps = {
  order: ManufOrderRecord;
  onPressSaleOrder: () => void;
};

/** The sale orders that the order serves. */
export function ManufacturingOrderSaleOrderSetView({
  order: { saleOrderSet },
  onPressSaleOrder,
}: ManufacturingOrderSaleOrderSetViewProps) {
  if (!saleOrderSet?.length) return null;
  return (
    <ReferenceBlock
      title="Manufacturing_RefClient"
      references={saleOrderSet.map(({ fullName }) => fullName)}
      onViewAll={saleOrderSet.length < MAX_REFERENCES ? undefined : onPressSaleOrder}
    />
  );
}
