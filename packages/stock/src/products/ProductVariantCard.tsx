import { useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { StockedProductCard, type StockedProductCardProps } from './StockedProductCard';
import { useAvailableStock } from './useAvailableStock';
import { useVariantAttributeTexts } from './useVariantAttributeTexts';

type ProductVariantCardProps = StockedProductCardProps & {
  productId?: number;
  productVersion?: number;
  /** Where its stock counts; anywhere, if left out. */
  availabiltyData?: { stockLocationId?: number | null; companyId?: number | null };
};

export function ProductVariantCard({
  productId,
  productVersion,
  availabiltyData,
  ...product
}: ProductVariantCardProps) {
  const { t } = useTranslator();
  const { successColor, errorColor } = useThemeColor();
  const availableStock = useAvailableStock({ productId, productVersion, ...availabiltyData });
  const attributeTexts = useVariantAttributeTexts(productId, productVersion);

  return (
    <StockedProductCard
      {...product}
      pictureSize={40}
      nameLines={null}
      availability={
        availableStock !== null && availableStock > 0
          ? { displayText: t('Stock_Available'), color: successColor }
          : { displayText: t('Stock_Unavailable'), color: errorColor }
      }
      lowerTexts={attributeTexts.map((displayText) => ({
        displayText,
        numberOfLines: null,
        style: styles.attribute,
      }))}
    />
  );
}

const styles = StyleSheet.create({ attribute: { fontStyle: 'italic' } });
