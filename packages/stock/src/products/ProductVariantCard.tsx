import { useMetafileUri, useTranslator } from '@yav/core';
import { ObjectCard, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { RelatedRecord } from './StockProductRecord';
import { useAvailableStock } from './useAvailableStock';
import { useVariantAttributeTexts } from './useVariantAttributeTexts';

type ProductVariantCardProps = {
  name?: string;
  code?: string;
  productId?: number;
  productVersion?: number;
  /** Where its stock counts; anywhere, if left out. */
  availabiltyData?: { stockLocationId?: number | null; companyId?: number | null };
  picture?: RelatedRecord | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ProductVariantCard({
  name,
  code,
  productId,
  productVersion,
  availabiltyData,
  picture,
  onPress,
  style,
}: ProductVariantCardProps) {
  const { t } = useTranslator();
  const { successColor, errorColor } = useThemeColor();
  const getPictureUri = useMetafileUri();
  const availableStock = useAvailableStock({ productId, productVersion, ...availabiltyData });
  const attributeTexts = useVariantAttributeTexts(productId, productVersion);
  const isAvailable = availableStock !== null && availableStock > 0;

  return (
    <ObjectCard
      onPress={onPress}
      style={style}
      image={{
        source: getPictureUri(picture?.id),
        imageSize: styles.picture,
        defaultIconSize: 40,
      }}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true, numberOfLines: null },
          { displayText: code, size: 12 },
        ],
      }}
      lowerTexts={
        attributeTexts.length === 0
          ? undefined
          : {
              items: attributeTexts.map((displayText) => ({
                displayText,
                numberOfLines: null,
                style: styles.attribute,
              })),
            }
      }
      sideBadges={{
        items: [
          {
            displayText: t(isAvailable ? 'Stock_Available' : 'Stock_Unavailable'),
            color: isAvailable ? successColor : errorColor,
            style: styles.badge,
          },
        ],
      }}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 40, height: 40 },
  attribute: { fontStyle: 'italic' },
  badge: { width: 'auto', paddingHorizontal: 8, margin: 0 },
});
