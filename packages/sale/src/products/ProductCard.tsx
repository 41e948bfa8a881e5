import { type Decimal, getPlainText } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { PricedProductCard, type ProductIdentity } from './PricedProductCard';

type ProductCardProps = ProductIdentity & {
  /** Names. */
  productFamily?: string | null;
  productCategory?: string | null;
  /** HTML. */
  description?: string | null;
  /** Made to measure: the edge tells. */
  isConfigurator?: boolean;
  salePrice?: Decimal;
  /** Stands after the price. */
  unit?: string | null;
  displayPrice?: boolean;
  onPress?: () => void;
};

export function ProductCard({
  productFamily,
  productCategory,
  description,
  isConfigurator = false,
  salePrice = null,
  displayPrice = true,
  ...card
}: ProductCardProps) {
  const { progressColor } = useThemeColor();
  const texts = [productFamily, productCategory, getPlainText(description)];
  return (
    <PricedProductCard
      {...card}
      pricePlace="upperBadges"
      price={displayPrice ? salePrice : undefined}
      edgeColor={isConfigurator ? progressColor.background : undefined}
      lowerTexts={texts
        .filter((text) => text)
        .map((displayText) => ({ displayText, numberOfLines: 2 }))}
    />
  );
}
