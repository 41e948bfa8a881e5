/*
 * Reckons the money figures of a sale line and adds them up for an order. lineAmounts turns a
 * price and quantity into totals, cost and margin; orderAmounts sums the fields of those names and
 * derives the tax and rates from the sums.
 */
import type { Row } from '../../suite/ServerModule.ts';

const taxRate = 0.2;
/** Of the sale price without discounts. */
const costShare = 0.6;

const cents = (amount: number): number => Math.round(amount * 100) / 100;
/**
 * A zero whole gives 0 instead of a division by zero, as for an order without lines.
 */
const percent = (part: number, whole: number): number => (whole ? cents((part / whole) * 100) : 0);

export function lineAmounts(price: number, qty: number, priceDiscounted = price) {
  const exTaxTotal = cents(priceDiscounted * qty);
  // Cost follows the undiscounted price, so a discount lowers the margin: 100 × 2 costs 120, and
  // at a discounted 80 the margin is 40.
  const subTotalCostPrice = cents(price * costShare * qty);
  const subTotalGrossMargin = cents(exTaxTotal - subTotalCostPrice);
  return {
    price,
    priceDiscounted: cents(priceDiscounted),
    inTaxPrice: cents(price * (1 + taxRate)),
    exTaxTotal,
    inTaxTotal: cents(exTaxTotal * (1 + taxRate)),
    subTotalCostPrice,
    subTotalGrossMargin,
    subMarginRate: percent(subTotalGrossMargin, exTaxTotal),
    subTotalMarkup: percent(subTotalGrossMargin, subTotalCostPrice),
  };
}

export function orderAmounts(lines: Array<Omit<Row, 'id'>>) {
  const sum = (field: string) =>
    cents(lines.reduce((total, line) => total + Number(line[field] ?? 0), 0));
  const [exTaxTotal, inTaxTotal] = [sum('exTaxTotal'), sum('inTaxTotal')];
  const [totalCostPrice, totalGrossMargin] = [sum('subTotalCostPrice'), sum('subTotalGrossMargin')];
  return {
    exTaxTotal,
    inTaxTotal,
    taxTotal: cents(inTaxTotal - exTaxTotal),
    accountedRevenue: exTaxTotal,
    totalCostPrice,
    totalGrossMargin,
    marginRate: percent(totalGrossMargin, exTaxTotal),
    markup: percent(totalGrossMargin, totalCostPrice),
  };
}
