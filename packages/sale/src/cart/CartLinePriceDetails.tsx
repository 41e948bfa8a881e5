import { useTranslator, useUnitPriceFormat } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import { PriceDetails } from '../shared/PriceDetails';
import type { CartLineRecord } from './CartRecord';

type CartLinePriceDetailsProps = {
  qty: number;
  cartLine: Pick<CartLineRecord, 'product' | 'unit'>;
  style?: StyleProp<ViewStyle>;
};

/** What a quantity costs at the product's own price. */
export function CartLinePriceDetails({
  qty,
  cartLine: { product, unit },
  style,
}: CartLinePriceDetailsProps) {
  const { t } = useTranslator();
  const formatPrice = useUnitPriceFormat();
  const currency = product?.saleCurrency?.symbol;
  return (
    <PriceDetails
      style={style}
      lineList={[
        { title: t('Sale_Quantity'), value: formatPrice(qty), unit: unit?.name },
        {
          title: t('Sale_UnitPrice'),
          value: formatPrice(product?.salePrice),
          unit: currency,
        },
        {
          title: t(product?.inAti ? 'Sale_TotalATI' : 'Sale_TotalWT'),
          value: formatPrice(qty * Number(product?.salePrice ?? 0)),
          unit: currency,
          showLine: true,
        },
      ]}
    />
  );
}
