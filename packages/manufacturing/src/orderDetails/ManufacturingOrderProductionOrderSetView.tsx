import { useFirstRows } from '@yav/core';
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { manufacturingOrderReducer } from '../orders/manufacturingOrderSlice';
import { ReferenceBlock } from './ReferenceBlock';

type ManufacturingOrderProductionOrderSetViewProps = {
  order: ManufOrderRecord;
  onPressViewProduction: () => void;
};

/** The orders that share a production order with this one. */
export function ManufacturingOrderProductionOrderSetView({
  order,
  onPressViewProduction,
}: ManufacturingOrderProductionOrderSetViewProps) {
  const { productionOrderSet } = order;
  const { rows, isLoading } = useFirstRows<ManufOrderRecord>(
    manufacturingOrderReducer.places.linkedManufOrders,
    { productionOrderList: productionOrderSet },
    productionOrderSet?.length ? order : null,
  );
  // The order is one of them. Told at once, it keeps what stands below in its place.
  const known = isLoading ? [order] : rows;
  if (!productionOrderSet?.length || known.length === 0) return null;
  return (
    <ReferenceBlock
      title="Manufacturing_RefOP"
      references={known.map(({ manufOrderSeq }) => manufOrderSeq)}
      onViewAll={onPressViewProduction}
    />
  );
}
