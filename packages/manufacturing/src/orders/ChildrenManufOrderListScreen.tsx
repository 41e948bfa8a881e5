/*
 * Lists the orders whose parent is the order in the route, each row opening its own details
 * screen. The table is the same for every parent; the parent itself comes in as `owner`, and the
 * search behind the place filters on `parentMO.id`.
 */
import {
  RecordListScreen,
  type RecordListTable,
  type ScreenProps,
  selectionFilter,
} from '@yav/core';
import { LISTED_STATUSES } from '../models/statuses';
import { ManufacturingOrderRow } from './ManufacturingOrderRow';
import type { ManufOrderRecord } from './ManufOrderRecord';
import { manufacturingOrderReducer } from './manufacturingOrderSlice';
import { OrderBand } from './OrderBand';

/**
 * That search sets no limit on the status, unlike the one of the main list, so the filter here
 * offers Draft besides the listed statuses.
 */
const SUB_ORDERS: RecordListTable<ManufOrderRecord> = {
  place: manufacturingOrderReducer.places.childrenManufOrders,
  Card: ManufacturingOrderRow,
  screen: 'ManufacturingOrderDetailsScreen',
  param: 'manufacturingOrderId',
  filters: [
    selectionFilter('statusList', {
      type: 'ManufOrder',
      keys: ['Draft', ...LISTED_STATUSES],
      isMulti: true,
      isLocal: true,
    }),
  ],
};

/** The orders that make what this one needs. */
export const ChildrenManufOrderListScreen = ({
  route: {
    params: { manufOrder },
  },
}: ScreenProps<'ChildrenManufOrderListScreen'>) => (
  <RecordListScreen
    table={SUB_ORDERS}
    owner={manufOrder}
    header={<OrderBand order={manufOrder} title="Manufacturing_ChildrenMO" />}
  />
);
