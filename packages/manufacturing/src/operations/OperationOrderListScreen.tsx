/*
 * Lists the operations of all orders, with a search by reference, scanning, and filters by place
 * and status. The table ties the list to its place in the slice, and its filters bear the names of
 * the search fields there, so `workCenterId`, `machineId` and `statusList` must agree on both
 * sides.
 */
import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  selectionFilter,
} from '@yav/core';
import { memo } from 'react';
import { LISTED_STATUSES } from '../models/statuses';
import { displayManufOrderSeq } from '../orders/displayManufOrderSeq';
import { OperationOrderDetailsCard } from './OperationOrderDetailsCard';
import type { OperationOrderRecord } from './OperationOrderRecord';
import { operationOrderReducer } from './operationOrderSlice';
import { MachineSearchBar, WorkCenterSearchBar } from './placePickers';

/**
 * Spreads a record over the flat props that the card takes. Memoised, so that rows whose record
 * and `onOpen` are unchanged are not drawn again with the list.
 */
const OperationRow = memo(
  ({ record: operation, onOpen }: RecordCardProps<OperationOrderRecord>) => (
    <OperationOrderDetailsCard
      status={operation.statusSelect}
      manufOrder={operation.manufOrder?.manufOrderSeq}
      operationName={operation.operationName}
      workcenter={operation.workCenter?.name}
      machine={operation.machine?.name}
      plannedStartDate={operation.plannedStartDateT}
      plannedEndDate={operation.plannedEndDateT}
      realStartDate={operation.realStartDateT}
      realEndDate={operation.realEndDateT}
      plannedDuration={operation.plannedDuration}
      priority={operation.priority}
      onPress={() => onOpen(operation)}
    />
  ),
);

/**
 * The list of a single order uses the same place. The slice tells the two apart by `manufOrderId`,
 * which this screen does not give.
 */
const OPERATIONS: RecordListTable<OperationOrderRecord> = {
  place: operationOrderReducer.places.operationOrderList,
  Card: OperationRow,
  screen: 'OperationOrderDetailsScreen',
  param: 'operationOrderId',
  placeholder: 'Manufacturing_Ref',
  scanKey: 'manufOrderSeq_manufacturing-order-list',
  displayRecord: ({ manufOrder }) => displayManufOrderSeq(manufOrder),
  emptiesSearch: true,
  filters: [
    recordFilter('workCenterId', WorkCenterSearchBar),
    recordFilter('machineId', MachineSearchBar),
    selectionFilter('statusList', { type: 'OperationOrder', keys: LISTED_STATUSES, isMulti: true }),
  ],
};

export const OperationOrderListScreen = () => <RecordListScreen table={OPERATIONS} />;
