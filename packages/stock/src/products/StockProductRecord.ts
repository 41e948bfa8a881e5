import type { ServerRecord } from '@yav/core';

/** A related record as it comes inside another one: its version is called `$version`. */
export type RelatedRecord = { id: number; $version?: number; name?: string; [field: string]: any };

/** A product with the fields of the list `stock_product`. */
export type StockProductRecord = ServerRecord & {
  name?: string;
  code?: string;
  fullName?: string;
  picture?: RelatedRecord | null;
  /** Set on products whose pieces are told apart by tracking numbers. */
  trackingNumberConfiguration?: RelatedRecord | null;
  unit?: RelatedRecord | null;
};
