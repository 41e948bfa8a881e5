/*
 * Names the params, screens and setting for opening a delivery line, without the scan keys that
 * the routes in customerDeliveryKind also have.
 */
import type { LineRoutes } from '../moveLines/useLineOpening';

export const customerDeliveryLineRoutes: LineRoutes = {
  itemName: 'customerDelivery',
  lineName: 'customerDeliveryLine',
  lineDetailsScreen: 'CustomerDeliveryLineDetailScreen',
  selectTrackingScreen: 'CustomerDeliverySelectTrackingScreen',
  selectProductScreen: 'CustomerDeliverySelectProductScreen',
  verificationSetting: 'isVerifyCustomerDeliveryLineEnabled',
};
