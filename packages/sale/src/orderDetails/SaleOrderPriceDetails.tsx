/*
 * Lists an order's total before tax, the tax and the total with tax, followed by the invoiced and
 * advance amounts where the status allows them.
 */
import { useTranslator, useUnitPriceFormat } from '@yav/core';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';
import { useIsOrder } from '../orders/useIsOrder';
import { PriceDetails } from '../shared/PriceDetails';

type SaleOrderPriceDetailsProps = { saleOrder: SaleOrderRecord; style?: StyleProp<ViewStyle> };

export function SaleOrderPriceDetails({ saleOrder, style }: SaleOrderPriceDetailsProps) {
  const { t } = useTranslator();
  const formatPrice = useUnitPriceFormat();
  // useIsOrder gives back a test, which is then put to the status. Where it fails, the invoiced
  // and advance rows are hidden while the three totals stay.
  const hideIf = !useIsOrder()(saleOrder.statusSelect);
  // Shared by the five rows; undefined when the order has no currency.
  const unit = saleOrder.currency?.symbol;

  return (
    <PriceDetails
      style={style}
      lineList={[
        { title: t('Sale_TotalWT'), value: formatPrice(saleOrder.exTaxTotal), unit },
        { title: t('Sale_TotalTax'), value: formatPrice(saleOrder.taxTotal), unit },
        {
          title: t('Sale_TotalATI'),
          value: formatPrice(saleOrder.inTaxTotal),
          unit,
          size: 20,
          showLine: true,
        },
        {
          title: t('Sale_AmountInvoiced'),
          value: formatPrice(saleOrder.amountInvoiced),
          unit,
          hideIf,
        },
        {
          title: t('Sale_AdvanceTotal'),
          value: formatPrice(saleOrder.advanceTotal),
          unit,
          hideIf,
        },
      ]}
    />
  );
}
