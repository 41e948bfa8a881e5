import type { LooseRecord, StatesOf } from '@yav/core';
import { customerDeliveryLineReducer } from './customerDeliveries/customerDeliveryLineSlice';
import { customerDeliveryReducer } from './customerDeliveries/customerDeliverySlice';
import { rackReducer } from './moveLines/rackSlice';
import { partnerReducer } from './partners/partnerSlice';
import { productReducer } from './products/productSlice';
import { productVariantReducer } from './products/productVariantSlice';
import { stockLocationLineReducer } from './stockLocations/stockLocationLineSlice';
import { stockLocationReducer } from './stockLocations/stockLocationSlice';
import { productTrackingNumberReducer } from './trackingNumbers/productTrackingNumberSlice';
import { trackingNumberReducer } from './trackingNumbers/trackingNumberSlice';

export const stockReducers = {
  customerDelivery: customerDeliveryReducer,
  customerDeliveryLine: customerDeliveryLineReducer,
  product: productReducer,
  productVariant: productVariantReducer,
  productTrackingNumber: productTrackingNumberReducer,
  rack: rackReducer,
  stockLocation: stockLocationReducer,
  stockLocationLine: stockLocationLineReducer,
  stock_partner: partnerReducer,
  trackingNumber: trackingNumberReducer,
};

type ComingSlice =
  | 'internalMove'
  | 'internalMoveLine'
  | 'inventory'
  | 'inventoryLine'
  | 'stockCorrection'
  | 'supplierArrival'
  | 'supplierArrivalLine';

declare module '@yav/core' {
  interface StoreState
    extends StatesOf<typeof stockReducers>,
      Partial<Record<ComingSlice, LooseRecord>> {}
}
