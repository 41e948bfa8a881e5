import type { StockProductRecord } from '../products/StockProductRecord';
import type { ProductOrTrackingNumber } from './productTrackingNumberSlice';
import type { TrackingNumberRecord } from './TrackingNumberRecord';

export type ProductPick = {
  product: StockProductRecord | null;
  trackingNumber: TrackingNumberRecord | null;
};

/** The product that was picked, directly or by one of its tracking numbers. */
export const splitPick = (picked: ProductOrTrackingNumber | null): ProductPick =>
  picked?.product
    ? { product: picked.product, trackingNumber: picked as TrackingNumberRecord }
    : { product: picked as StockProductRecord | null, trackingNumber: null };
