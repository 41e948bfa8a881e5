import type { Decimal } from '@yav/core';
import type { TrackingNumberRecord } from '@yav/stock';

/** A product that an order takes or makes, as the line of a stock move holds it. */
export type ProdProductLine = {
  /** That of the stock move's line. */
  id: number;
  stockMoveLineId: number;
  stockMoveLineVersion?: number;
  /** Of the order to which the line belongs. */
  manufOrderVersion?: number;
  productId: number;
  productName?: string;
  plannedQty?: Decimal;
  realQty?: Decimal;
  unit?: { unitName?: string } | null;
  trackingNumber?: TrackingNumberRecord | null;
  /** What only consumed products have. */
  missingQty?: Decimal;
  availableStock?: Decimal;
  /** There if an order below makes the product. */
  subManufOrderId?: number | null;
};
