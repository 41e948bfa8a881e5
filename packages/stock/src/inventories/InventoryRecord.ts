import type { ServerRecord } from '@yav/core';
import type { RelatedRecord, StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type Quantity = number | string | null;

/** The count of the stock at one location. */
export type InventoryRecord = ServerRecord & {
  /** The reference that users know. */
  inventorySeq?: string;
  inventoryTitle?: string | null;
  statusSelect?: number;
  typeSelect?: number;
  product?: RelatedRecord | null;
  stockLocation?: RelatedRecord | null;
  company?: RelatedRecord | null;
  createdOn?: string | null;
  updatedOn?: string | null;
  validatedOn?: string | null;
  plannedStartDateT?: string | null;
  plannedEndDateT?: string | null;
  description?: string | null;
  /** The lockers from and to which is counted. */
  fromRack?: string | null;
  toRack?: string | null;
  productCategory?: RelatedRecord | null;
  productFamily?: RelatedRecord | null;
};

export type InventoryLineRecord = ServerRecord & {
  product?: StockProductRecord;
  trackingNumber?: TrackingNumberRecord | null;
  unit?: RelatedRecord | null;
  /** What the database holds. */
  currentQty?: Quantity;
  /** What was counted; null until then. */
  realQty?: Quantity;
  description?: string | null;
  rack?: string | null;
};
