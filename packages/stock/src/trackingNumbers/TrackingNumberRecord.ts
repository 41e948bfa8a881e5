import type { ServerRecord } from '@yav/core';
import type { StockProductRecord } from '../products/StockProductRecord';

export type TrackingNumberRecord = ServerRecord & {
  trackingNumberSeq?: string;
  origin?: string | null;
  serialNumber?: string | null;
  /** Only on the tracking numbers of the search among products and tracking numbers. */
  product?: StockProductRecord;
};
