import { type ServerRecord, usePictureImage } from '@yav/core';
import { ObjectCard, TextUnit, useDigitFormat, usePriceFormat } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

type CartLineCardProps = {
  product?: ServerRecord | null;
  qty?: number | string | null;
  /** The name of the unit. */
  unit?: string | null;
  /** Leaves price and quantity out. */
  hideBadgeInformation?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A product that is or can be in the cart. */
export function CartLineCard({
  product,
  qty,
  unit,
  hideBadgeInformation = false,
  onPress,
  style,
}: CartLineCardProps) {
  const image = usePictureImage(product?.picture);
  const formatPrice = usePriceFormat();
  const formatQuantity = useDigitFormat();
  const figures = [
    [formatPrice(product?.salePrice), product?.saleCurrency?.symbol],
    ...(qty == null ? [] : [[formatQuantity(qty), unit]]),
  ];

  return (
    <ObjectCard
      style={style}
      image={image}
      upperTexts={{
        items: [
          { displayText: product?.name, isTitle: true },
          { displayText: product?.code, hideIfNull: true },
        ],
      }}
      sideBadges={
        hideBadgeInformation
          ? undefined
          : {
              style: styles.badges,
              items: figures.map(([value, figureUnit]) => ({
                customComponent: (
                  <TextUnit value={value} unit={figureUnit} fontSize={20} numberOfLines={1} />
                ),
              })),
            }
      }
      onPress={onPress}
      touchable={onPress !== undefined}
      showArrow={onPress !== undefined}
    />
  );
}

const styles = StyleSheet.create({ badges: { alignItems: 'flex-end' } });
