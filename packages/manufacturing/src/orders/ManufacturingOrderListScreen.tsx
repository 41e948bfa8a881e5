/*
 * Shows the main list of manufacturing orders, searched by reference and filtered by product and
 * status. To what the user picks, the screen adds the active company, the user's own location as
 * the workshop, and the setting that decides whether the workshop counts.
 */
import {
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  selectionFilter,
  useSelector,
} from '@yav/core';
import { ProductSearchBar, useOwnLocation } from '@yav/stock';
import { LISTED_STATUSES } from '../models/statuses';
import { displayManufOrderSeq } from './displayManufOrderSeq';
import { ManufacturingOrderRow } from './ManufacturingOrderRow';
import type { ManufOrderRecord } from './ManufOrderRecord';
import { manufacturingOrderReducer } from './manufacturingOrderSlice';

/**
 * The filter names `productId` and `statusList` have to match the arguments that
 * `fetchManufacturingOrders` reads in `getCriteria`; under another name a choice would not reach
 * the criteria.
 */
const ORDERS: RecordListTable<ManufOrderRecord> = {
  place: manufacturingOrderReducer.places.manufOrderList,
  Card: ManufacturingOrderRow,
  screen: 'ManufacturingOrderDetailsScreen',
  param: 'manufacturingOrderId',
  placeholder: 'Manufacturing_Ref',
  scanKey: 'manufOrderSeq_manufacturing-order-list',
  displayRecord: displayManufOrderSeq,
  emptiesSearch: true,
  filters: [
    recordFilter('productId', ProductSearchBar, { scanKey: 'product_manufacturing-order-list' }),
    selectionFilter('statusList', { type: 'ManufOrder', keys: LISTED_STATUSES, isMulti: true }),
  ],
};

export function ManufacturingOrderListScreen() {
  const companyId = useSelector(({ user }) => user.user.activeCompany?.id);
  // Passed on whatever the setting says; the search itself drops it when `manageWorkshop` is off.
  const workshopId = useOwnLocation()?.id;
  const manageWorkshop = useSelector(({ appConfig }) => appConfig.production?.manageWorkshop);
  return <RecordListScreen table={ORDERS} search={{ companyId, manageWorkshop, workshopId }} />;
}
