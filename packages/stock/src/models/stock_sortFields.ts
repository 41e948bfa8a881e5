const MOVE_ORDER = ['statusSelect', '-realDate', 'estimatedDate', 'stockMoveSeq'];

export const stock_sortFields: Record<string, string[]> = {
  stock_customerDelivery: MOVE_ORDER,
  stock_internalMove: MOVE_ORDER,
  stock_supplierArrival: MOVE_ORDER,
  stock_inventory: ['statusSelect', '-validatedOn', 'plannedStartDateT', 'inventorySeq'],
  stock_stockCorrection: ['statusSelect', '-validationDateT', 'createdOn'],
  stock_product: ['name'],
  stock_trackingNumber: ['trackingNumberSeq'],
  stock_availableProducts: ['product.fullName', 'trackingNumber.trackingNumberSeq'],
};
