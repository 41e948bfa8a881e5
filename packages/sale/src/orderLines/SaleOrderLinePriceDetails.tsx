import { useQuantityFormat, useTranslator, useUnitPriceFormat } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { PriceDetails } from '../shared/PriceDetails';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';

type SaleOrderLinePriceDetailsProps = {
  saleOrder: SaleOrderRecord;
  saleOrderLine: SaleOrderLineRecord;
  style?: StyleProp<ViewStyle>;
};

export function SaleOrderLinePriceDetails({
  saleOrder: { inAti, currency },
  saleOrderLine: line,
  style,
}: SaleOrderLinePriceDetailsProps) {
  const { t } = useTranslator();
  const formatPrice = useUnitPriceFormat();
  const formatQuantity = useQuantityFormat();
  const unit = currency?.symbol;
  const tax = Number(line.inTaxPrice ?? 0) - Number(line.priceDiscounted ?? 0);

  return (
    <PriceDetails
      style={style}
      lineList={[
        { title: t('Sale_Quantity'), value: formatQuantity(line.qty), unit: line.unit?.name },
        { title: t('Sale_UnitPrice'), value: formatPrice(line.price), unit },
        { title: t('Sale_UnitDiscounted'), value: formatPrice(line.priceDiscounted), unit },
        { title: t('Sale_Tax'), value: formatPrice(tax), unit },
        {
          title: t(inAti ? 'Sale_TotalATI' : 'Sale_TotalWT'),
          value: formatPrice(inAti ? line.inTaxTotal : line.exTaxTotal),
          unit,
          size: 20,
          showLine: true,
        },
      ]}
    />
  );
}
