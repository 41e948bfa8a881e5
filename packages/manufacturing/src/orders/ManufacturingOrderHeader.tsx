/*
 * Sums up an order with its reference as title, its parent's reference below, and badges for
 * priority and status.
 */
import { RecordSummary, useTypes } from '@yav/core';
import type { ManufOrderRecord } from './ManufOrderRecord';

type ManufacturingOrderHeaderProps = {
  reference?: string | null;
  status?: number | null;
  priority?: number | null;
  /**
   * Null for an order without a parent; the text for it then has an undefined title.
   */
  parentMO?: ManufOrderRecord['parentMO'];
};

/** The order that a screen is about. */
export function ManufacturingOrderHeader({
  reference,
  status,
  priority,
  parentMO = null,
}: ManufacturingOrderHeaderProps) {
  // `ManufOrder` may be undefined here, hence the optional access in the badges.
  const { ManufOrder } = useTypes();
  return (
    <RecordSummary
      title={reference}
      texts={[{ iconName: 'diagram-3-fill', title: parentMO?.manufOrderSeq }]}
      badges={[
        { selection: ManufOrder?.prioritySelect, value: priority },
        { selection: ManufOrder?.statusSelect, value: status },
      ]}
    />
  );
}
