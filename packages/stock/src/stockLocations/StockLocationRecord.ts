import type { ServerRecord } from '@yav/core';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

export type StockLocationRecord = ServerRecord & {
  name?: string;
  serialNumber?: string | null;
  stockLocationLineList?: { id: number }[];
};

/** The stock of one product at one location; of a tracked product, of one tracking number. */
export type StockLocationLineRecord = ServerRecord & {
  product?: StockProductRecord;
  stockLocation?: StockLocationRecord;
  trackingNumber?: TrackingNumberRecord | null;
  unit?: { id: number; name?: string } | null;
  rack?: string | null;
  currentQty?: number | string;
  futureQty?: number | string;
  reservedQty?: number | string;
};
