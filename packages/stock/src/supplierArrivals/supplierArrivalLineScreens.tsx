/*
 * Creates the line list and the two selection screens of supplier arrivals from the shared
 * factory, renamed to the exports that `SupplierArrivalScreens` loads by name. Only the tracking
 * number picker is specific to arrivals.
 */
import { createLineScreens } from '../moveLines/createLineScreens';
import { SupplierArrivalTrackingNumberSelect } from './SupplierArrivalTrackingNumberSelect';
import { supplierArrivalKind } from './supplierArrivalKind';

export const {
  list: SupplierArrivalLineListScreen,
  selectProduct: SupplierArrivalSelectProductScreen,
  selectTracking: SupplierArrivalSelectTrackingScreen,
} = createLineScreens(supplierArrivalKind, {
  renderPicker: (handlePick, { product, supplierArrival, supplierArrivalLine }) => (
    <SupplierArrivalTrackingNumberSelect
      product={product}
      supplierArrival={supplierArrival}
      supplierArrivalLine={supplierArrivalLine}
      handleTrackingNumberSelection={handlePick}
    />
  ),
});
