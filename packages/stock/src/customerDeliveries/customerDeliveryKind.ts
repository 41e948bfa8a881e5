import type { MoveKind } from '../moveLines/MoveKind';
import { LINE_PLACES } from '../moveLines/useLinesWithRacks';
import { CustomerDeliveryLineRow } from './CustomerDeliveryLineRow';
import { fetchCustomerDeliveryLines } from './customerDeliveryLineSlice';

export const customerDeliveryKind: MoveKind = {
  itemName: 'customerDelivery',
  lineName: 'customerDeliveryLine',
  linePlace: LINE_PLACES.customerDelivery,
  loadingLines: 'loadingCDLinesList',
  fetchLines: fetchCustomerDeliveryLines,
  linesTitle: 'Stock_CustomerDeliveryLines',
  lineListScreen: 'CustomerDeliveryLineListScreen',
  lineDetailsScreen: 'CustomerDeliveryLineDetailScreen',
  selectProductScreen: 'CustomerDeliverySelectProductScreen',
  selectTrackingScreen: 'CustomerDeliverySelectTrackingScreen',
  verificationSetting: 'isVerifyCustomerDeliveryLineEnabled',
  lineCreationScreen: 'CustomerDeliveryLineCreationScreen',
  additionSetting: 'isCustomerDeliveryLineAdditionEnabled',
  previewScanKey: 'trackingNumber-or-product_dustomer-delivery-details',
  listScanKey: 'trackingNumber-or-product_customer-delivery-line-list',
  productScanKey: 'product_customer-delivery-select',
  trackingNumberScanKey: 'tracking_customer-delivery-select',
  Row: CustomerDeliveryLineRow,
};
