import type { ServerRecord } from '@yav/core';

type Amount = number | string | null;

/** A line of a quotation or order: a product, a title, or the start or end of a pack. */
export type SaleOrderLineRecord = {
  id: number;
  version?: number;
  typeSelect?: number | null;
  product?: ServerRecord | null;
  /** As written on the line. */
  productName?: string | null;
  price?: Amount;
  unit?: { id: number; name?: string | null } | null;
  qty?: Amount;
  inTaxTotal?: Amount;
  exTaxTotal?: Amount;
  /** HTML. */
  description?: string | null;
  /** Of the end of a pack. */
  isShowTotal?: boolean | null;
  priceDiscounted?: Amount;
  inTaxPrice?: Amount;
  subTotalCostPrice?: Amount;
  subTotalGrossMargin?: Amount;
  subMarginRate?: Amount;
  subTotalMarkup?: Amount;
  saleSupplySelect?: number | null;
  /** How the server has come to the price. */
  pricingScaleLogs?: string | null;
};
