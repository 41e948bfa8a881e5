/*
 * Lists the operations of the order that the route hands over, under a band that shows this order.
 * The order's id goes into the search as `manufOrderId`; the table says where the records are
 * held, how a row is drawn and which screen opens for it.
 */
import {
  RecordListScreen,
  type RecordListTable,
  type ScreenProps,
  selectionFilter,
} from '@yav/core';
import { LISTED_STATUSES } from '../models/statuses';
import { OrderBand } from '../orders/OrderBand';
import { OperationOrderRow } from './OperationOrderCard';
import type { OperationOrderRecord } from './OperationOrderRecord';
import { operationOrderReducer } from './operationOrderSlice';

/**
 * The filter can name `ManufOrder` as its type because operations share the very same status
 * selection.
 */
const OPERATIONS: RecordListTable<OperationOrderRecord> = {
  place: operationOrderReducer.places.operationOrderList,
  Card: OperationOrderRow,
  screen: 'OperationOrderDetailsScreen',
  param: 'operationOrderId',
  filters: [
    selectionFilter('statusList', {
      type: 'ManufOrder',
      keys: LISTED_STATUSES,
      isMulti: true,
      isLocal: true,
    }),
  ],
};

/** The steps of one order. */
export const ManufacturingOrderOperationListScreen = ({
  route: {
    params: { manufOrder },
  },
}: ScreenProps<'ManufacturingOrderOperationListScreen'>) => (
  <RecordListScreen
    table={OPERATIONS}
    search={{ manufOrderId: manufOrder.id }}
    header={<OrderBand order={manufOrder} />}
  />
);
