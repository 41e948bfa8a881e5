import type { StatesOf } from '@yav/core';
import { customerDeliveryLineReducer } from './customerDeliveries/customerDeliveryLineSlice';
import { customerDeliveryReducer } from './customerDeliveries/customerDeliverySlice';
import { internalMoveLineReducer } from './internalMoves/internalMoveLineSlice';
import { internalMoveReducer } from './internalMoves/internalMoveSlice';
import { inventoryLineReducer } from './inventories/inventoryLineSlice';
import { inventoryReducer } from './inventories/inventorySlice';
import { rackReducer } from './moveLines/rackSlice';
import { partnerReducer } from './partners/partnerSlice';
import { productIndicatorsReducer } from './productStock/productIndicatorsSlice';
import { productReducer } from './products/productSlice';
import { productVariantReducer } from './products/productVariantSlice';
import { stockCorrectionReasonReducer } from './stockCorrections/stockCorrectionReasonSlice';
import { stockCorrectionReducer } from './stockCorrections/stockCorrectionSlice';
import { stockLocationLineReducer } from './stockLocations/stockLocationLineSlice';
import { stockLocationReducer } from './stockLocations/stockLocationSlice';
import { supplierArrivalLineReducer } from './supplierArrivals/supplierArrivalLineSlice';
import { supplierArrivalReducer } from './supplierArrivals/supplierArrivalSlice';
import { supplierCatalogReducer } from './supplierArrivals/supplierCatalogSlice';
import { productTrackingNumberReducer } from './trackingNumbers/productTrackingNumberSlice';
import { trackingNumberReducer } from './trackingNumbers/trackingNumberSlice';
import { unitReducer } from './units/unitSlice';

export const stockReducers = {
  customerDelivery: customerDeliveryReducer,
  customerDeliveryLine: customerDeliveryLineReducer,
  internalMove: internalMoveReducer,
  internalMoveLine: internalMoveLineReducer,
  product: productReducer,
  inventory: inventoryReducer,
  inventoryLine: inventoryLineReducer,
  productIndicators: productIndicatorsReducer,
  productVariant: productVariantReducer,
  productTrackingNumber: productTrackingNumberReducer,
  rack: rackReducer,
  stockCorrection: stockCorrectionReducer,
  stockCorrectionReason: stockCorrectionReasonReducer,
  stockLocation: stockLocationReducer,
  stockLocationLine: stockLocationLineReducer,
  stock_partner: partnerReducer,
  supplierArrival: supplierArrivalReducer,
  supplierArrivalLine: supplierArrivalLineReducer,
  supplierCatalog: supplierCatalogReducer,
  trackingNumber: trackingNumberReducer,
  unit: unitReducer,
};

declare module '@yav/core' {
  interface StoreState extends StatesOf<typeof stockReducers> {}
}
