import type { RelatedRecord, StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

/** What is to be moved of one product, or of one of its tracking numbers. */
export type InternalMoveCreationLine = {
  /** Of the stock that it is taken from. */
  id: number;
  product?: StockProductRecord;
  trackingNumber?: TrackingNumberRecord | null;
  unit?: RelatedRecord | null;
  realQty: number;
  /** What was there when it was picked. */
  currentQty?: number | string;
};

/** Stock that was just found, or a line that is changed: only the latter has a quantity. */
export type PickedStock = Omit<InternalMoveCreationLine, 'realQty' | 'unit'> & { realQty?: number };
