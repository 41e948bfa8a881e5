/*
 * Shows the cost, gross profit, margin rate and markup of one order line. The rate and the markup
 * go through the same unit price format as the amounts, so they follow its rules too.
 */
import { LabelledValues, useUnitPriceFormat } from '@yav/core';
import type { SaleOrderLineRecord } from './SaleOrderLineRecord';

type DropdownSOLMarginViewProps = Pick<
  SaleOrderLineRecord,
  'subTotalCostPrice' | 'subTotalGrossMargin' | 'subMarginRate' | 'subTotalMarkup'
>;

export function DropdownSOLMarginView(line: DropdownSOLMarginViewProps) {
  const format = useUnitPriceFormat();
  return (
    <LabelledValues
      rows={[
        ['Sale_SubTotalCostPrice', format(line.subTotalCostPrice)],
        ['Sale_SubTotalGrossProfit', format(line.subTotalGrossMargin)],
        ['Sale_SubMarginRate', format(line.subMarginRate)],
        ['Sale_SubTotalMarkup', format(line.subTotalMarkup)],
      ]}
    />
  );
}
