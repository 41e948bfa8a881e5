import type { StockProductRecord } from '../products/StockProductRecord';

export const isTracked = (product?: Partial<StockProductRecord> | null) =>
  product?.trackingNumberConfiguration != null;

/** The product's pieces are told apart by tracking numbers, and none has been given yet. */
export const isTrackingNumberMissing = (
  product: Partial<StockProductRecord> | null | undefined,
  trackingNumber: unknown,
) => isTracked(product) && trackingNumber == null;
