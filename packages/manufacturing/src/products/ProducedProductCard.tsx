import { StatusCard, useQuantityFormat, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Decimal } from '../orders/ManufOrderRecord';

type ProducedProductCardProps = {
  productName?: string;
  plannedQty?: Decimal;
  producedQty?: Decimal;
  unitName?: string;
  trackingNumberSeq?: string | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A product that an order makes, and how much of it there is. */
export function ProducedProductCard({
  productName,
  plannedQty,
  producedQty,
  unitName = '',
  trackingNumberSeq = null,
  onPress,
  style,
}: ProducedProductCardProps) {
  const { t } = useTranslator();
  const { plannedColor, successColor } = useThemeColor();
  const formatQuantity = useQuantityFormat();
  const isComplete = Number(plannedQty ?? 0) <= Number(producedQty ?? 0);
  return (
    <StatusCard
      status={{ color: isComplete ? successColor : plannedColor }}
      onPress={onPress}
      style={style}
      upperTexts={{
        items: [
          { displayText: productName, isTitle: true },
          {
            indicatorText: `${t('Manufacturing_PlannedQty')}:`,
            displayText: `${formatQuantity(plannedQty)} ${unitName}`,
          },
          {
            indicatorText: `${t('Manufacturing_ProducedQty')}:`,
            displayText: `${formatQuantity(producedQty)} ${unitName}`,
          },
          {
            iconName: 'qr-code',
            indicatorText: `${t('Manufacturing_TrackingNumber')}:`,
            displayText: trackingNumberSeq,
            hideIf: !trackingNumberSeq,
          },
        ],
      }}
    />
  );
}
