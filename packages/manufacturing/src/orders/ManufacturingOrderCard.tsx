/*
 * Draws a manufacturing order as a card from plain values instead of a record. The loaded
 * selections give meaning to the status at the edge and the priority badge. The status also
 * governs the dates: `getDates` picks and formats them, and `getDateTexts` makes card lines of
 * them, without the end while the order is in progress or on standby.
 */
import { StatusCard, useQuantityFormat, useTranslator, useTypes } from '@yav/core';
import { getDateTexts, isUnderWay } from './getDateTexts';
import { ManufacturingOrder } from './ManufacturingOrder';
import type { ManufOrderRecord } from './ManufOrderRecord';

type DateText = string | null;

type ManufacturingOrderCardProps = Pick<ManufOrderRecord, 'qty' | 'unit'> & {
  reference?: string;
  status?: number;
  priority?: number | null;
  productName?: string | null;
  link?: {
    ordersRef?: ManufOrderRecord['saleOrderSet'];
    client?: ManufOrderRecord['clientPartner'];
  };
  plannedStartDate?: DateText;
  plannedEndDate?: DateText;
  realStartDate?: DateText;
  realEndDate?: DateText;
  onPress?: () => void;
};

/** A manufacturing order in a list, with its status at the edge. */
export function ManufacturingOrderCard({
  reference,
  status,
  priority,
  productName,
  qty,
  unit,
  link = {},
  plannedStartDate,
  plannedEndDate,
  realStartDate,
  realEndDate,
  onPress,
}: ManufacturingOrderCardProps) {
  const translator = useTranslator();
  const formatQuantity = useQuantityFormat();
  // The selections are undefined until the types are there; the `{}` keeps this line from failing
  // then.
  const { prioritySelect, statusSelect } = useTypes().ManufOrder ?? {};
  // All four dates have the same type, so the compiler wouldn't notice two of them swapped. The
  // sequence is planned start, planned end, real start, real end.
  const dates = ManufacturingOrder.getDates(
    status,
    plannedStartDate,
    plannedEndDate,
    realStartDate,
    realEndDate,
    translator,
  );
  // Needs a client as well as a sale order, and takes the first sale order only. If either is
  // missing the value is falsy and `hideIf` drops the line.
  const saleOrder = link.client && link.ordersRef?.[0]?.fullName;

  return (
    <StatusCard
      status={{ selection: statusSelect, value: status }}
      badges={[{ selection: prioritySelect, value: priority }]}
      onPress={onPress}
      upperTexts={{
        items: [
          { displayText: reference, isTitle: true },
          { displayText: productName, numberOfLines: null, hideIfNull: true },
          { iconName: 'hammer', displayText: `${formatQuantity(qty)} ${unit?.name ?? ''}` },
          { iconName: 'tag-fill', displayText: saleOrder, numberOfLines: 2, hideIf: !saleOrder },
          ...getDateTexts(dates, { hasEnd: !isUnderWay(statusSelect, status) }),
        ],
      }}
    />
  );
}
