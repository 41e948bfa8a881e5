/*
 * Draws an operation as a card with its name, work centre and planned duration, and passes status,
 * priority, press and style on to the shared status card. The row takes a whole record, as a list
 * hands it over, and picks the card's values out of it.
 */
import { formatDuration, type RecordCardProps } from '@yav/core';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { OperationOrderRecord } from './OperationOrderRecord';
import { OperationStatusCard } from './OperationStatusCard';

type OperationOrderCardProps = Pick<
  OperationOrderRecord,
  'operationName' | 'plannedDuration' | 'priority'
> & {
  status?: number;
  workcenter?: string | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** An operation among those of its order. */
export const OperationOrderCard = ({
  operationName,
  workcenter,
  plannedDuration,
  ...card
}: OperationOrderCardProps) => (
  <OperationStatusCard
    {...card}
    upperTexts={{
      items: [
        { displayText: operationName, isTitle: true },
        { displayText: workcenter, hideIfNull: true },
        {
          iconName: 'stopwatch-fill',
          displayText: formatDuration(plannedDuration),
          hideIf: plannedDuration == null,
        },
      ],
    }}
  />
);

/**
 * Memoised, so a row is drawn again only when a prop changes; a new `onOpen` or `style` object on
 * each render would undo this.
 */
export const OperationOrderRow = memo(
  ({ record: operation, onOpen, style }: Omit<RecordCardProps<OperationOrderRecord>, 'owner'>) => (
    <OperationOrderCard
      status={operation.statusSelect}
      operationName={operation.operationName}
      workcenter={operation.workCenter?.name}
      plannedDuration={operation.plannedDuration}
      priority={operation.priority}
      onPress={() => onOpen(operation)}
      style={style}
    />
  ),
);
