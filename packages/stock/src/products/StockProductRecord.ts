import type { Decimal, LooseRecord, ServerRecord } from '@yav/core';

/** A related record as it comes inside another one: its version is called `$version`. */
export type RelatedRecord = LooseRecord & { id: number; $version?: number; name?: string };

/** A product with the fields of the list `stock_product`. */
export type StockProductRecord = ServerRecord & {
  name?: string;
  code?: string;
  fullName?: string;
  picture?: RelatedRecord | null;
  /** Set on products whose pieces are told apart by tracking numbers. */
  trackingNumberConfiguration?: RelatedRecord | null;
  unit?: RelatedRecord | null;
  sellable?: boolean;
  salesUnit?: RelatedRecord | null;
  purchasable?: boolean;
  purchasesUnit?: RelatedRecord | null;
  length?: Decimal;
  width?: Decimal;
  height?: Decimal;
  lengthUnit?: RelatedRecord | null;
  netMass?: Decimal;
  grossMass?: Decimal;
  massUnit?: RelatedRecord | null;
  productCategory?: RelatedRecord | null;
  procurementMethodSelect?: string | null;
  isPrototype?: boolean;
  isUnrenewed?: boolean;
  /** HTML. */
  description?: string | null;
  /** The model whose variants this product is one of. */
  parentProduct?: RelatedRecord | null;
  productVariant?: RelatedRecord | null;
};
