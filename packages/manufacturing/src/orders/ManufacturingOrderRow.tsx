/*
 * Maps an order record onto the plain props of the card, so that the card can serve as a row in
 * record lists. Thanks to `memo`, a row renders again only when a prop such as `record` or
 * `onOpen` changes identity.
 */
import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import { ManufacturingOrderCard } from './ManufacturingOrderCard';
import type { ManufOrderRecord } from './ManufOrderRecord';

export const ManufacturingOrderRow = memo(
  ({ record: order, onOpen }: RecordCardProps<ManufOrderRecord>) => (
    <ManufacturingOrderCard
      reference={order.manufOrderSeq}
      status={order.statusSelect}
      priority={order.prioritySelect}
      productName={order.product?.fullName}
      qty={order.qty}
      unit={order.unit}
      link={{ ordersRef: order.saleOrderSet, client: order.clientPartner }}
      plannedStartDate={order.plannedStartDateT}
      plannedEndDate={order.plannedEndDateT}
      realStartDate={order.realStartDateT}
      realEndDate={order.realEndDateT}
      onPress={() => onOpen(order)}
    />
  ),
);
