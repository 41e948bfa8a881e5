import type { ServerRecord } from '@yav/core';
import type { RelatedRecord, StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

type Quantity = number | string | null;

export type StockMoveLineRecord = ServerRecord & {
  /** The line's own reference. */
  name?: string;
  product?: StockProductRecord;
  productName?: string;
  /** What was asked for. */
  qty?: Quantity;
  /** What was picked, received or moved. */
  realQty?: Quantity;
  /** False while `realQty` is the server's proposal that nobody has confirmed. */
  isRealQtyModifiedByUser?: boolean | null;
  unit?: RelatedRecord | null;
  trackingNumber?: TrackingNumberRecord | null;
  fromStockLocation?: RelatedRecord | null;
  toStockLocation?: RelatedRecord | null;
  availableStatusSelect?: number | null;
  conformitySelect?: number | null;
  locker?: string | null;
};
