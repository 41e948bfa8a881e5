import {
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  recordFilter,
  selectionFilter,
  useTypes,
  type ValueName,
} from '@yav/core';
import { Screen } from '@yav/ui';
import { memo, useState } from 'react';
import { CustomerSearchBar } from '../customers/CustomerSearchBar';
import type { SaleOrderRecord } from './SaleOrderRecord';
import { SaleOrderRow } from './SaleOrderRow';
import { saleOrderReducer } from './saleOrderSlice';

type Customer = { id: number; fullName?: string | null };

type SaleOrderListViewProps = {
  /** Names of the statuses that the list holds. */
  statusList: readonly ValueName<'SaleOrder'>[];
  /** Whose orders the list starts with; all if absent. */
  customer?: Customer;
};

const Card = memo(({ record: saleOrder, onOpen }: RecordCardProps<SaleOrderRecord>) => (
  <SaleOrderRow saleOrder={saleOrder} onPress={() => onOpen(saleOrder)} />
));

const createTable = ({
  statusList,
  customer,
}: SaleOrderListViewProps): RecordListTable<SaleOrderRecord> => ({
  place: saleOrderReducer.places.saleOrderList,
  Card,
  screen: 'SaleOrderDetailsScreen',
  param: 'saleOrderId',
  placeholder: 'Base_Search',
  displayRecord: ({ saleOrderSeq }) => saleOrderSeq ?? '',
  keepsFound: true,
  filters: [
    {
      ...recordFilter('customerId', CustomerSearchBar, { spot: 'fixed' }),
      start: customer ?? null,
    },
    selectionFilter('statusSelect', { type: 'SaleOrder', keys: statusList, isLocal: true }),
  ],
});

/** Sale orders of some statuses: quotations, or orders. */
export function SaleOrderListView(props: SaleOrderListViewProps) {
  const { statusList } = props;
  const [table] = useState(() => createTable(props));
  const statuses = useTypes().SaleOrder?.statusSelect;
  const search = { statusList: statusList.map((name) => statuses?.[name]) };
  // A search without its statuses would mix quotations and orders.
  return statuses ? <RecordList table={table} search={search} /> : <Screen loading />;
}
