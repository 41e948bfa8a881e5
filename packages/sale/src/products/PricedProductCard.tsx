import { type Decimal, usePictureImage, useUnitPriceFormat } from '@yav/core';
import { ObjectCard, type ObjectCardLayout, type ObjectCardText, TextUnit } from '@yav/ui';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Of a product in a list. */
export type ProductIdentity = {
  picture?: { id?: number } | null;
  name?: string | null;
  code?: string | null;
  style?: StyleProp<ViewStyle>;
};

type PricedProductCardProps = ProductIdentity &
  Pick<ObjectCardLayout, 'onPress' | 'touchable' | 'showArrow'> & {
    /** Undefined where no price is shown; null is one that isn't set. */
    price?: Decimal;
    /** The symbol of the currency. */
    unit?: string | null;
    lowerTexts?: ObjectCardText[];
    /** Goes with the price. */
    badge?: ReactNode;
    /** Above and below them the texts have the whole width. */
    pricePlace?: 'upperBadges' | 'sideBadges' | 'lowerBadges';
    /** Of a wide left border. */
    edgeColor?: string;
  };

/** What the cards of products for sale have in common. */
export function PricedProductCard({
  picture,
  name,
  code,
  price,
  unit,
  lowerTexts = [],
  badge,
  pricePlace = 'sideBadges',
  edgeColor,
  style,
  ...card
}: PricedProductCardProps) {
  const image = usePictureImage(picture);
  const formatPrice = useUnitPriceFormat();
  const figures = price !== undefined && {
    style: styles.price,
    fixedOnRightSide: true,
    items: [
      { customComponent: <TextUnit value={formatPrice(price)} unit={unit} fontSize={18} /> },
      { customComponent: badge },
    ],
  };
  return (
    <ObjectCard
      {...card}
      iconLeftMargin={8}
      leftContainerFlex={5}
      style={[edgeColor !== undefined && [styles.edge, { borderLeftColor: edgeColor }], style]}
      image={image}
      upperTexts={{
        items: [
          // Variants differ at the end of their names.
          { displayText: name, isTitle: true, numberOfLines: 4 },
          { displayText: code, hideIfNull: true },
        ],
      }}
      lowerTexts={lowerTexts.length === 0 ? undefined : { items: lowerTexts }}
      {...(figures && { [pricePlace]: figures })}
    />
  );
}

const styles = StyleSheet.create({
  edge: { borderLeftWidth: 7 },
  price: { alignItems: 'flex-end', columnGap: 16 },
});
