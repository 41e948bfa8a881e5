/*
 * Sums up an operation with its order's reference as title, its name below, and badges for status
 * and priority. A missing priority gives a null title instead of the text 'null', while 0 is still
 * shown.
 */
import { RecordSummary, useTypes } from '@yav/core';
import { useThemeColor } from '@yav/ui';

type OperationOrderHeaderProps = {
  manufOrderRef?: string;
  name?: string;
  status?: number;
  priority?: number | null;
};

export function OperationOrderHeader({
  manufOrderRef,
  name,
  status,
  priority,
}: OperationOrderHeaderProps) {
  const { OperationOrder } = useTypes();
  const { priorityColor } = useThemeColor();
  return (
    <RecordSummary
      title={manufOrderRef}
      texts={[name]}
      badges={[
        { selection: OperationOrder?.statusSelect, value: status },
        { title: priority == null ? null : String(priority), color: priorityColor },
      ]}
    />
  );
}
