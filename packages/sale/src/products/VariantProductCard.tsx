import { type Decimal, useQuantityFormat, useTypeHelpers, useTypes } from '@yav/core';
import { useVariantAttributeTexts, type VariantAttribute } from '@yav/stock';
import { TaxModeBadge } from '../taxMode/TaxModeBadge';
import { PricedProductCard, type ProductIdentity } from './PricedProductCard';

type VariantProductCardProps = ProductIdentity & {
  id?: number;
  version?: number;
  price?: Decimal;
  /** The symbol of the currency. */
  unit?: string | null;
  inAti?: boolean | null;
  onPress?: () => void;
};

export function VariantProductCard({
  id,
  version,
  price = null,
  unit,
  inAti,
  ...card
}: VariantProductCardProps) {
  const { ProductVariant } = useTypes();
  const { getItemTitle } = useTypeHelpers();
  const formatQuantity = useQuantityFormat();
  const describePrice = ({ priceExtra, applicationPriceSelect }: VariantAttribute) => {
    if (!(Number(priceExtra) > 0)) return '';
    const title = getItemTitle(ProductVariant?.applicationPriceSelect, applicationPriceSelect);
    return `(${title} : +${formatQuantity(priceExtra)}${unit ?? ''})`;
  };
  const attributes = useVariantAttributeTexts(
    version == null ? {} : { id, version },
    describePrice,
  );
  return (
    <PricedProductCard
      {...card}
      price={price}
      unit={unit}
      badge={<TaxModeBadge inAti={inAti} />}
      lowerTexts={attributes.map((displayText) => ({ displayText, numberOfLines: null }))}
    />
  );
}
