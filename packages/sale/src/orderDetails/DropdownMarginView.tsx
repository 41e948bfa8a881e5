/*
 * Shows an order's revenue, cost, margin and markup as labelled rows. The props are picked from
 * the order record, so their types follow it.
 */
import { type Decimal, LabelledValues } from '@yav/core';
import type { SaleOrderRecord } from '../orders/SaleOrderRecord';

type DropdownMarginViewProps = Pick<
  SaleOrderRecord,
  'accountedRevenue' | 'totalCostPrice' | 'totalGrossMargin' | 'marginRate' | 'markup'
>;

/**
 * Only null and undefined become null; a number 0 gives the text '0', so a margin of zero can
 * still be told from a missing one.
 */
const toText = (value?: Decimal) => (value == null ? null : String(value));

/** Figures as the server has calculated them. */
export const DropdownMarginView = (order: DropdownMarginViewProps) => (
  <LabelledValues
    keeps={[
      'Sale_AccountedRevenue',
      'Sale_TotalCostPrice',
      'Sale_GrossProfit',
      'Sale_MarginRate',
      'Sale_markup',
    ]}
    rows={[
      ['Sale_AccountedRevenue', toText(order.accountedRevenue)],
      ['Sale_TotalCostPrice', toText(order.totalCostPrice)],
      ['Sale_GrossProfit', toText(order.totalGrossMargin)],
      ['Sale_MarginRate', toText(order.marginRate)],
      ['Sale_markup', toText(order.markup)],
    ]}
  />
);
