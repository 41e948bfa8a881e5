import type { ServerRecord } from '@yav/core';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { RelatedRecord } from '../products/StockProductRecord';
import type { Quantity } from './ProductStockIndicators';

type Order = { id: number; stockLocation?: RelatedRecord | null };

/** The line of a stock move behind the real, the future or the allocated quantity. */
export type StockQtyRecord = ServerRecord & {
  name?: string;
  stockMove?: Partial<StockMoveRecord> & { id: number };
  statusSelect?: number;
  realQty?: Quantity;
  qty?: Quantity;
  reservedQty?: Quantity;
  unit?: RelatedRecord | null;
  trackingNumber?: RelatedRecord | null;
};

/** A line of a sale or purchase order that is still open. */
export type OrderLineRecord = ServerRecord & {
  saleOrder?: Order & { saleOrderSeq?: string };
  purchaseOrder?: Order & { purchaseOrderSeq?: string };
  qty?: Quantity;
  deliveredQty?: Quantity;
  reservedQty?: Quantity;
  receivedQty?: Quantity;
  unit?: RelatedRecord | null;
  estimatedShippingDate?: string | null;
  estimatedReceiptDate?: string | null;
  deliveryState?: number | null;
  receiptState?: number | null;
};
