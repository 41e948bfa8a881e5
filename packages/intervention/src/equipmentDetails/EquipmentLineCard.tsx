/*
 * Draws one product line of an equipment as a card that cannot be pressed: texts on the left,
 * quantity and unit in a badge at the side. Code, tracking number and comments disappear when they
 * are null, while the product name is the title and has no such rule.
 */
import { type Decimal, useQuantityFormat } from '@yav/core';
import { ObjectCard, Text, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';

type EquipmentLineCardProps = {
  productName?: string | null;
  productCode?: string | null;
  trackingNumber?: string | null;
  comments?: string | null;
  /**
   * Only null and undefined count as missing, and then the badge shows the unit alone. A quantity
   * of 0 is still formatted and shown before its unit.
   */
  quantity?: Decimal;
  unit?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** A product that an equipment consists of. */
export function EquipmentLineCard({
  productName,
  productCode,
  trackingNumber,
  comments,
  quantity,
  unit,
  style,
}: EquipmentLineCardProps) {
  const { successColor } = useThemeColor();
  const formatQuantity = useQuantityFormat();
  return (
    <ObjectCard
      touchable={false}
      showArrow={false}
      style={style}
      upperTexts={{
        items: [
          { displayText: productName, isTitle: true },
          { displayText: productCode, hideIfNull: true },
          { displayText: trackingNumber, iconName: 'qr-code', hideIfNull: true },
          { displayText: comments, numberOfLines: 2, hideIfNull: true },
        ],
      }}
      sideBadges={{
        items: [
          {
            customComponent: (
              <Text writingType="important" textColor={successColor.background}>
                {quantity == null ? unit : `${formatQuantity(quantity)} ${unit ?? ''}`}
              </Text>
            ),
          },
        ],
      }}
    />
  );
}
