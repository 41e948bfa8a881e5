/*
 * Draws one stock move line as a status card that can't be tapped: two titles, the date, the real
 * quantity with its unit, and the tracking number. The date and the tracking number lose their row
 * when they are empty, while the quantity keeps its own.
 */
import {
  DateDisplay,
  type Decimal,
  StatusCard,
  useQuantityFormat,
  useTranslator,
  useTypes,
} from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';

type ManufacturingQtyIndicatorCardProps = {
  /** References of the order and of the stock move. */
  refMO?: string;
  refIM?: string;
  date?: string | null;
  realQty?: Decimal;
  unitName?: string;
  trackingNumber?: string | null;
  /**
   * Status of the stock move, not of the order.
   */
  statusSelect?: number;
  style?: StyleProp<ViewStyle>;
};

export function ManufacturingQtyIndicatorCard({
  refMO,
  refIM,
  date,
  realQty,
  unitName = '',
  trackingNumber,
  statusSelect,
  style,
}: ManufacturingQtyIndicatorCardProps) {
  const { t } = useTranslator();
  const formatQuantity = useQuantityFormat();
  // The card's own status and its badge share this object, so the two can't differ. `StockMove`
  // may be absent from the types, hence the optional access.
  const status = { selection: useTypes().StockMove?.statusSelect, value: statusSelect };
  return (
    <StatusCard
      status={status}
      badges={[status]}
      touchable={false}
      showArrow={false}
      leftContainerFlex={2}
      style={style}
      upperTexts={{
        items: [
          { displayText: refMO, isTitle: true },
          { displayText: refIM, isTitle: true },
          { customComponent: <DateDisplay date={date} size={14} />, hideIf: !date },
          {
            indicatorText: `${t('Stock_RealQty')} :`,
            displayText: `${formatQuantity(realQty)} ${unitName}`,
          },
          {
            iconName: 'qr-code',
            indicatorText: `${t('Manufacturing_TrackingNumber')}:`,
            displayText: trackingNumber,
            hideIf: !trackingNumber,
          },
        ],
      }}
    />
  );
}
