/*
 * Builds the line list and both check screens from the delivery kind, under their route names.
 */
import { createLineScreens } from '../moveLines/createLineScreens';
import { customerDeliveryKind } from './customerDeliveryKind';

export const {
  list: CustomerDeliveryLineListScreen,
  selectProduct: CustomerDeliverySelectProductScreen,
  selectTracking: CustomerDeliverySelectTrackingScreen,
} = createLineScreens(customerDeliveryKind);
