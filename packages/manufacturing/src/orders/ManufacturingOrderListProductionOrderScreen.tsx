/*
 * Lists the orders linked to one order through its production orders. The search passes these on,
 * and the fetch behind the place reads them first and then the orders they name. Rows lead
 * nowhere, as `useNoOpening` takes the place of navigation.
 */
import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  type ScreenProps,
  useNoOpening,
} from '@yav/core';
import { memo } from 'react';
import { LinkedManufacturingOrderCard } from './LinkedManufacturingOrderCard';
import type { ManufOrderRecord } from './ManufOrderRecord';
import { manufacturingOrderReducer } from './manufacturingOrderSlice';
import { OrderBand } from './OrderBand';

/**
 * Built once outside the component so that the memoised card keeps its identity. A card type
 * created during render would make React remount every row.
 */
const LINKED_ORDERS: RecordListTable<ManufOrderRecord> = {
  place: manufacturingOrderReducer.places.linkedManufOrders,
  Card: memo(({ record }: RecordCardProps<ManufOrderRecord>) => (
    <LinkedManufacturingOrderCard {...record} />
  )),
  useOpening: useNoOpening,
};

/** The orders that share a production order with this one, itself among them. */
export const ManufacturingOrderListProductionOrderScreen = ({
  route: {
    params: { manufOrder },
  },
}: ScreenProps<'ManufacturingOrderListProductionOrderScreen'>) => (
  <RecordListScreen
    table={LINKED_ORDERS}
    search={{ productionOrderList: manufOrder.productionOrderSet }}
    header={<OrderBand order={manufOrder} title="Manufacturing_RefOP" />}
  />
);
