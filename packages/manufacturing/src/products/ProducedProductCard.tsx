/*
 * Draws a produced line as a card with its texts and a colour that tells whether the planned
 * quantity has been reached.
 */
import { type Decimal, StatusCard } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { useLineTexts } from './useLineTexts';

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
  unitName,
  trackingNumberSeq,
  onPress,
  style,
}: ProducedProductCardProps) {
  const { plannedColor, successColor } = useThemeColor();
  const texts = useLineTexts({
    productName,
    plannedQty,
    doneQty: producedQty,
    doneTitle: 'Manufacturing_ProducedQty',
    unitName,
    trackingNumber: trackingNumberSeq,
  });
  // Missing quantities count as 0, so a line with neither is complete. With 5 planned, 4 made
  // leaves it in the planned colour, while 5 or 6 made gives the success colour.
  const isComplete = Number(plannedQty ?? 0) <= Number(producedQty ?? 0);
  return (
    <StatusCard
      status={{ color: isComplete ? successColor : plannedColor }}
      onPress={onPress}
      style={style}
      upperTexts={{ items: texts }}
    />
  );
}
