/*
 * Describes supplier arrivals to the shared code for stock moves: which store places hold the
 * arrival and its lines, which screens to open, and which scan keys and settings apply. The
 * preview, the line screens and the detail screen all take this one object, so a change here
 * reaches each of them.
 */
import { createLineTable } from '../moveLines/createLineTable';
import type { MoveKind } from '../moveLines/MoveKind';
import type { LineRoutes } from '../moveLines/useLineOpening';
import { SupplierArrivalLineRow } from './SupplierArrivalLineRow';
import { supplierArrivalLineReducer } from './supplierArrivalLineSlice';
import { supplierArrivalReducer } from './supplierArrivalSlice';

const { supplierArrivalLineList, supplierArrivalLine } = supplierArrivalLineReducer.places;

/**
 * Kept apart because it is used twice, spread into the kind and passed to `createLineTable`; both
 * therefore open lines in the same way.
 */
const routes: LineRoutes = {
  itemName: 'supplierArrival',
  lineName: 'supplierArrivalLine',
  lineDetailsScreen: 'SupplierArrivalLineDetailScreen',
  selectProductScreen: 'SupplierArrivalSelectProductScreen',
  selectTrackingScreen: 'SupplierArrivalSelectTrackingScreen',
  skipTrackingNumberVerification: true,
  verificationSetting: 'isVerifySupplierArrivalLineEnabled',
  productScanKey: 'product_supplier-arrival-select',
  trackingNumberScanKey: 'tracking_supplier-arrival-select',
};

/**
 * The screen names are plain strings and must match those registered in `SupplierArrivalScreens`.
 */
export const supplierArrivalKind: MoveKind = {
  ...routes,
  move: supplierArrivalReducer.places.supplierArrival,
  line: supplierArrivalLine,
  detailsScreen: 'SupplierArrivalDetailsScreen',
  lines: createLineTable({
    routes,
    place: supplierArrivalLineList,
    location: 'toStockLocation',
    Card: SupplierArrivalLineRow,
    scanKey: 'trackingNumber-or-product_supplier-arrival-line-list',
  }),
  linesTitle: 'Stock_SupplierArrivalLines',
  lineListScreen: 'SupplierArrivalLineListScreen',
  lineCreationScreen: 'SupplierArrivalLineCreationScreen',
  additionSetting: 'isSupplierArrivalLineAdditionEnabled',
  previewScanKey: 'trackingNumber-or-product_supplier-arrival-details',
  isStockChecked: false,
  isTrackedAnytime: true,
};
