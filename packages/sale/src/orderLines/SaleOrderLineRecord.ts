import type { Decimal, ServerRecord } from '@yav/core';

/** A line of a quotation or order: a product, a title, or the start or end of a pack. */
export type SaleOrderLineRecord = {
  id: number;
  version?: number;
  typeSelect?: number | null;
  product?: ServerRecord | null;
  /** As written on the line. */
  productName?: string | null;
  price?: Decimal;
  unit?: { id: number; name?: string | null } | null;
  qty?: Decimal;
  inTaxTotal?: Decimal;
  exTaxTotal?: Decimal;
  /** HTML. */
  description?: string | null;
  /** Of the end of a pack. */
  isShowTotal?: boolean | null;
  priceDiscounted?: Decimal;
  inTaxPrice?: Decimal;
  subTotalCostPrice?: Decimal;
  subTotalGrossMargin?: Decimal;
  subMarginRate?: Decimal;
  subTotalMarkup?: Decimal;
  saleSupplySelect?: number | null;
  /** How the server has come to the price. */
  pricingScaleLogs?: string | null;
};
