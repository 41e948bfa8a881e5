import type { Decimal, ServerRecord } from '@yav/core';

type Named = { id: number; name?: string | null };
type Currency = { id: number; symbol?: string | null };

export type SaleProductRecord = {
  id: number;
  version?: number;
  name?: string | null;
  code?: string | null;
  productFamily?: Named | null;
  productCategory?: Named | null;
  /** HTML. */
  description?: string | null;
  internalDescription?: string | null;
  salePrice?: Decimal;
  saleCurrency?: Currency | null;
  picture?: ServerRecord | null;
  /** Makes the product to measure. */
  configurator?: { id: number } | null;
  /** The price holds all taxes. */
  inAti?: boolean | null;
  productTypeSelect?: string | null;
  productSubTypeSelect?: number | null;
  procurementMethodSelect?: string | null;
  startDate?: string | null;
  endDate?: string | null;
  salesUnit?: Named | null;
  unit?: Named | null;
  isPrototype?: boolean | null;
  isUnrenewed?: boolean | null;
  allowToForceSaleQty?: boolean | null;
  saleProductMultipleQtyList?: (Named & { multipleQty?: Decimal })[] | null;
  productVariantConfig?: { id: number } | null;
  /** What makes the product a variant: a value for each attribute. */
  productVariant?: (VariantSelection & { id: number }) | null;
  parentProduct?: Named | null;
};

/** A value that an attribute of variants may take. */
export type VariantValue = Named;

export type VariantSlot = `productVariantValue${1 | 2 | 3 | 4 | 5}`;

/** The values of a variant, or those chosen so far. */
export type VariantSelection = { [Slot in VariantSlot]?: VariantValue | null };

/** What one company changes of a product. */
export type ProductCompanyRecord = Pick<
  SaleProductRecord,
  'id' | 'version' | 'salePrice' | 'saleCurrency' | 'procurementMethodSelect'
> & {
  company?: { id: number } | null;
  product?: { id: number } | null;
};
