/*
 * Describes customer deliveries to the shared move screens: where the records are kept, which
 * screens and param names to use, which settings apply and how the lines are listed. Screens,
 * buttons and the preview take this one object instead of having delivery code of their own. It
 * joins the two delivery slices with the line row, so those must not import it back.
 */
import { createLineTable } from '../moveLines/createLineTable';
import type { MoveKind } from '../moveLines/MoveKind';
import type { LineRoutes } from '../moveLines/useLineOpening';
import { CustomerDeliveryLineRow } from './CustomerDeliveryLineRow';
import { customerDeliveryLineReducer } from './customerDeliveryLineSlice';
import { customerDeliveryReducer } from './customerDeliverySlice';

/**
 * The places tell shared code where the list of lines and the open line are found in the store.
 */
const { customerDeliveryLineList, customerDeliveryLine } = customerDeliveryLineReducer.places;

/**
 * Kept apart because it is used twice: spread into the kind, and given to the line table so that a
 * pressed line opens by the same routes. The item and line names have to match the param names
 * declared for the screens.
 */
const routes: LineRoutes = {
  itemName: 'customerDelivery',
  lineName: 'customerDeliveryLine',
  lineDetailsScreen: 'CustomerDeliveryLineDetailScreen',
  selectProductScreen: 'CustomerDeliverySelectProductScreen',
  selectTrackingScreen: 'CustomerDeliverySelectTrackingScreen',
  verificationSetting: 'isVerifyCustomerDeliveryLineEnabled',
  productScanKey: 'product_customer-delivery-select',
  trackingNumberScanKey: 'tracking_customer-delivery-select',
};

/**
 * Lines are matched on fromStockLocation, since a delivery takes its stock from there.
 */
export const customerDeliveryKind: MoveKind = {
  ...routes,
  move: customerDeliveryReducer.places.customerDelivery,
  line: customerDeliveryLine,
  detailsScreen: 'CustomerDeliveryDetailScreen',
  lines: createLineTable({
    routes,
    place: customerDeliveryLineList,
    location: 'fromStockLocation',
    Card: CustomerDeliveryLineRow,
    scanKey: 'trackingNumber-or-product_customer-delivery-line-list',
  }),
  linesTitle: 'Stock_CustomerDeliveryLines',
  lineListScreen: 'CustomerDeliveryLineListScreen',
  lineCreationScreen: 'CustomerDeliveryLineCreationScreen',
  additionSetting: 'isCustomerDeliveryLineAdditionEnabled',
  previewScanKey: 'trackingNumber-or-product_dustomer-delivery-details',
  isStockChecked: true,
};
