/*
 * Draws an operation as a card that is understood without its order beside it: the order's
 * reference is the title, and name, place and dates follow. The status goes to
 * `OperationOrder.getDates` along with the four dates, and the texts made from the result are
 * placed among the others. Frame, status and priority are left to the shared status card.
 */
import { formatDuration, useTranslator, useTypes } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { getDateTexts, isUnderWay } from '../orders/getDateTexts';
import { OperationOrder } from './OperationOrder';
import type { OperationOrderRecord } from './OperationOrderRecord';
import { OperationStatusCard } from './OperationStatusCard';

type DateText = string | null;

type OperationOrderDetailsCardProps = Pick<
  OperationOrderRecord,
  'operationName' | 'plannedDuration' | 'priority'
> & {
  status?: number;
  /** Reference of the manufacturing order. */
  manufOrder?: string;
  workcenter?: string | null;
  machine?: string | null;
  plannedStartDate?: DateText;
  plannedEndDate?: DateText;
  realStartDate?: DateText;
  realEndDate?: DateText;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** An operation among those of all orders. */
export function OperationOrderDetailsCard({
  status,
  manufOrder,
  operationName,
  workcenter,
  machine,
  plannedStartDate,
  plannedEndDate,
  realStartDate,
  realEndDate,
  plannedDuration,
  ...card
}: OperationOrderDetailsCardProps) {
  const translator = useTranslator();
  // While work is under way the end date is left out and the planned duration, if there is one, is
  // shown in its place.
  const isWorkedOn = isUnderWay(useTypes().OperationOrder?.statusSelect, status);
  // Either part may be missing: 'Saw' without a machine stays 'Saw', with no dash. With neither
  // the text is empty, which hides its line.
  const place = [workcenter, machine].filter(Boolean).join(' - ');
  const dates = OperationOrder.getDates(
    status,
    plannedStartDate,
    plannedEndDate,
    realStartDate,
    realEndDate,
    translator,
  );
  return (
    <OperationStatusCard
      {...card}
      status={status}
      upperTexts={{
        items: [
          { displayText: manufOrder, isTitle: true },
          { displayText: operationName, numberOfLines: 2 },
          { iconName: 'pallet', displayText: place, numberOfLines: 2, hideIf: !place },
          ...getDateTexts(dates, { hasEnd: !isWorkedOn }),
          {
            iconName: 'stopwatch-fill',
            displayText: formatDuration(plannedDuration),
            hideIf: !isWorkedOn || plannedDuration == null,
          },
        ],
      }}
    />
  );
}
