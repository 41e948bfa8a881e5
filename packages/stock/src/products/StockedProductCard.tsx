import { useMetafileUri } from '@yav/core';
import { type Color, ObjectCard, type ObjectCardText } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { RelatedRecord } from './StockProductRecord';

export type StockedProductCardProps = {
  name?: string;
  code?: string;
  picture?: RelatedRecord | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

type Layout = {
  pictureSize: number;
  /** How many lines the name may take; null: any number. */
  nameLines?: number | null;
  availability: { displayText: string; color: Color };
  lowerTexts?: ObjectCardText[];
};

/** What the cards of products in lists have in common. */
export function StockedProductCard({
  name,
  code,
  picture,
  onPress,
  style,
  pictureSize,
  nameLines,
  availability,
  lowerTexts = [],
}: StockedProductCardProps & Layout) {
  const getPictureUri = useMetafileUri();
  return (
    <ObjectCard
      onPress={onPress}
      style={style}
      iconLeftMargin={8}
      image={{
        source: getPictureUri(picture?.id),
        imageSize: { width: pictureSize, height: pictureSize },
        // The card would give the picture a share of the width that the name needs.
        generalStyle: { flexGrow: 0, flexShrink: 0, flexBasis: pictureSize },
        defaultIconSize: pictureSize,
      }}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true, numberOfLines: nameLines },
          { displayText: code, style: styles.code },
        ],
      }}
      lowerTexts={lowerTexts.length === 0 ? undefined : { items: lowerTexts }}
      sideBadges={{ items: [availability] }}
    />
  );
}

const styles = StyleSheet.create({
  code: { fontSize: 12 },
});
