/*
 * Shows an order's work dates by handing it to the shared card as `ManufOrder`.
 */
import type { ManufOrderRecord } from '../orders/ManufOrderRecord';
import { WorkDatesCard } from '../shared/WorkDatesCard';

export const ManufacturingOrderDatesCard = ({ order }: { order: ManufOrderRecord }) => (
  <WorkDatesCard type="ManufOrder" record={order} />
);
