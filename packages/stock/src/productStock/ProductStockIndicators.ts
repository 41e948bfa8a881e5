export type Quantity = number | string | null;

/** The stock of a product for one company and location. */
export type ProductStockIndicators = {
  id: number;
  version?: number;
  realQty?: Quantity;
  futureQty?: Quantity;
  allocatedQty?: Quantity;
  saleOrderQty?: Quantity;
  purchaseOrderQty?: Quantity;
  availableStock?: Quantity;
  buildingQty?: Quantity;
  consumeManufOrderQty?: Quantity;
  missingManufOrderQty?: Quantity;
};
