import { StatusCard, type StatusCardProps, useTypes } from '@yav/core';
import { NumberBubble, useThemeColor } from '@yav/ui';
import type { OperationOrderRecord } from './OperationOrderRecord';

type OperationStatusCardProps = Omit<StatusCardProps, 'status' | 'badges'> & {
  status?: number;
  priority?: OperationOrderRecord['priority'];
};

/** An operation in a list: its status at the edge, its place in the order of work beside it. */
export function OperationStatusCard({ status, priority, ...card }: OperationStatusCardProps) {
  const { OperationOrder } = useTypes();
  const { priorityColor } = useThemeColor();
  const bubble = priority != null && {
    customComponent: (
      <NumberBubble number={priority} color={priorityColor} isNeutralBackground={false} size={32} />
    ),
  };
  return (
    <StatusCard
      {...card}
      status={{ selection: OperationOrder?.statusSelect, value: status }}
      badges={bubble ? [bubble] : []}
    />
  );
}
