import type { StockProductRecord } from '../products/StockProductRecord';
import type { ProductOrTrackingNumber } from './productTrackingNumberSlice';
import type { TrackingNumberRecord } from './TrackingNumberRecord';

/** The product that was picked, directly or by one of its tracking numbers. */
export function splitPick(picked: ProductOrTrackingNumber | null): {
  product?: StockProductRecord;
  trackingNumber?: TrackingNumberRecord;
} {
  if (!picked) return {};
  const { product } = picked as TrackingNumberRecord;
  return product
    ? { product, trackingNumber: picked as TrackingNumberRecord }
    : { product: picked };
}
