const LINE_FIELDS = [
  'product.fullName',
  'product.serialNumber',
  'trackingNumber.trackingNumberSeq',
  'trackingNumber.serialNumber',
];

/** What a typed or scanned text is matched against. */
export const stock_searchFields: Record<string, string[]> = {
  stock_customerDelivery: ['stockMoveSeq'],
  stock_internalMove: ['stockMoveSeq'],
  stock_supplierArrival: ['stockMoveSeq'],
  stock_inventory: ['inventorySeq'],
  stock_customerDeliveryLine: LINE_FIELDS,
  stock_internalMoveLine: LINE_FIELDS,
  stock_inventoryLine: LINE_FIELDS,
  stock_supplierArrivalLine: LINE_FIELDS,
  stock_stockLocationLine: LINE_FIELDS,
  stock_partner: ['fullName', 'partnerSeq', 'name', 'firstName', 'simpleFullName'],
  stock_product: ['name', 'code', 'serialNumber'],
  stock_stockLocation: ['name', 'serialNumber'],
  stock_trackingNumber: ['trackingNumberSeq', 'serialNumber', 'origin'],
};
