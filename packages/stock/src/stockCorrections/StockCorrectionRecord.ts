import type { ServerRecord } from '@yav/core';
import type { RelatedRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type Quantity = number | string | null;

/** What a user has counted of a product at one location, in place of what the database held. */
export type StockCorrectionRecord = ServerRecord & {
  statusSelect?: number;
  product?: RelatedRecord;
  trackingNumber?: TrackingNumberRecord | null;
  stockLocation?: RelatedRecord;
  createdOn?: string | null;
  validationDateT?: string | null;
  realQty?: Quantity;
  /** What the database held when the correction was validated. */
  baseQty?: Quantity;
  stockCorrectionReason?: StockCorrectionReasonRecord | null;
  /** HTML. */
  comments?: string | null;
};

export type StockCorrectionReasonRecord = { id: number | null; name?: string };

export const NO_REASON: StockCorrectionReasonRecord = { name: '', id: null };
