/**
 * Numbers the six stock figures, for use in routes and lookups.
 */
export const StockIndicator = {
  type: {
    RealQty: 0,
    FutureQty: 1,
    AllocatedQty: 2,
    SaleOrderQty: 3,
    PurchaseOrderQty: 4,
    AvailableStock: 5,
  },
} as const;
