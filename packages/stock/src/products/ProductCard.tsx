import { useMetafileUri, useSelector, useTranslator } from '@yav/core';
import { ObjectCard, useThemeColor } from '@yav/ui';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { RelatedRecord } from './StockProductRecord';
import { useAvailableStock } from './useAvailableStock';

type ProductCardProps = {
  productId?: number;
  productVersion?: number;
  name?: string;
  code?: string;
  picture?: RelatedRecord | null;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

function useAvailabilityBadge(availableStock: number | null) {
  const { t } = useTranslator();
  const { secondaryColor, successColor, errorColor } = useThemeColor();
  if (availableStock === null) {
    return { displayText: t('Stock_Calculing'), color: secondaryColor };
  }
  return availableStock > 0
    ? { displayText: t('Stock_Available'), color: successColor }
    : { displayText: t('Stock_Unavailable'), color: errorColor };
}

/** A product in a list, and whether the user's company has any of it. */
export function ProductCard({
  productId,
  productVersion,
  name,
  code,
  picture,
  onPress,
  style,
}: ProductCardProps) {
  const getPictureUri = useMetafileUri();
  const companyId = useSelector(({ user }) => user.user?.activeCompany?.id);
  const availableStock = useAvailableStock({ productId, productVersion, companyId });
  const badge = useAvailabilityBadge(availableStock);

  return (
    <ObjectCard
      onPress={onPress}
      style={style}
      image={{
        source: getPictureUri(picture?.id),
        imageSize: styles.picture,
        defaultIconSize: 60,
      }}
      upperTexts={{
        items: [
          { displayText: name, isTitle: true },
          { displayText: code, size: 12 },
        ],
      }}
      sideBadges={{ items: [{ ...badge, style: styles.badge }] }}
    />
  );
}

const styles = StyleSheet.create({
  picture: { width: 60, height: 60 },
  badge: { width: 'auto', paddingHorizontal: 8, margin: 0 },
});
