/*
 * Shows a variant as a list card with its availability and, in italics below, the texts of its
 * attributes. Two reads feed it, the stock figure and the attributes, both keyed by the variant's
 * id and version. The price part of an attribute's text is made by a function that this code
 * passes to the attributes hook.
 */
import { useQuantityFormat, useTranslator, useTypeHelpers, useTypes } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { StyleSheet } from 'react-native';
import { StockedProductCard, type StockedProductCardProps } from './StockedProductCard';
import { useAvailableStock } from './useAvailableStock';
import { useVariantAttributeTexts, type VariantAttribute } from './useVariantAttributeTexts';

type ProductVariantCardProps = StockedProductCardProps & {
  productId?: number;
  productVersion?: number;
  /** Where its stock counts; anywhere, if left out. */
  availabiltyData?: { stockLocationId?: number | null; companyId?: number | null };
};

/**
 * A hook that returns a plain function: types and number format are fetched once per render, and
 * the function can then be called for any number of attributes.
 */
function usePriceDescription() {
  const { ProductVariantValue } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const formatQuantity = useQuantityFormat();
  return ({ priceExtra, applicationPriceSelect }: VariantAttribute) => {
    // The negated comparison also turns away what isn't a number, as NaN fails `>= 0`. So -2 and
    // "abc" give an empty text, while 0 is still described, as "+" and the formatted zero.
    if (priceExtra == null || !(Number(priceExtra) >= 0)) return '';
    const price = getItemTitle(ProductVariantValue?.applicationPriceSelect, applicationPriceSelect);
    return `(${price} : +${formatQuantity(priceExtra)})`;
  };
}

export function ProductVariantCard({
  productId,
  productVersion,
  availabiltyData,
  ...product
}: ProductVariantCardProps) {
  const { t } = useTranslator();
  const { successColor, errorColor } = useThemeColor();
  // Spreading an absent `availabiltyData` adds nothing, which leaves company and location unset.
  const availableStock = useAvailableStock({ productId, productVersion, ...availabiltyData });
  const attributeTexts = useVariantAttributeTexts(
    { id: productId, version: productVersion },
    usePriceDescription(),
  );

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
