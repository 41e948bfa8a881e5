import { clipboardProvider, type Decimal, useQuantityFormat, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { PricedProductCard, type ProductIdentity } from './PricedProductCard';

type ComplementaryProductCardProps = ProductIdentity & {
  /** The edge tells. */
  optional?: boolean | null;
  qty?: Decimal;
  price?: Decimal;
  /** Its symbol. */
  currency?: string | null;
};

/** A press copies the product's code. */
export function ComplementaryProductCard({
  optional,
  qty,
  price = null,
  currency,
  ...product
}: ComplementaryProductCardProps) {
  const { t } = useTranslator();
  const { primaryColor, secondaryColor } = useThemeColor();
  const formatQuantity = useQuantityFormat();
  const { code } = product;
  return (
    <PricedProductCard
      {...product}
      price={price}
      unit={currency}
      edgeColor={(optional ? secondaryColor : primaryColor).background}
      lowerTexts={[{ indicatorText: t('Sale_Quantity'), displayText: formatQuantity(qty) }]}
      showArrow={false}
      touchable={Boolean(code)}
      onPress={() => code && clipboardProvider.copyToClipboard(code)}
    />
  );
}
