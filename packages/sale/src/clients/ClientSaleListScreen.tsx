import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordFilter,
  toggleFilter,
} from '@yav/core';
import { memo } from 'react';
import { CategorySearchBar } from '../customers/CategorySearchBar';
import type { CustomerRecord } from '../customers/CustomerRecord';
import { customerReducer } from '../customers/customerSlice';
import { ClientActionCard } from './ClientActionCard';

const CLIENTS: RecordListTable<CustomerRecord> = {
  place: customerReducer.places.customerList,
  Card: memo(({ record: client, onOpen }: RecordCardProps<CustomerRecord>) => (
    <ClientActionCard client={client} onPress={() => onOpen(client)} />
  )),
  screen: 'ClientSaleDetailsScreen',
  param: 'customerId',
  placeholder: 'Base_Search',
  displayRecord: ({ fullName }) => fullName ?? '',
  keepsFound: true,
  filters: [
    [
      toggleFilter('isAsssignedToMe', {
        start: true,
        spot: 'fixed',
        getArguments: (isAsssignedToMe, userId) => ({ isAsssignedToMe, userId }),
      }),
      recordFilter('categoryId', CategorySearchBar),
    ],
  ],
};

export const ClientSaleListScreen = () => <RecordListScreen table={CLIENTS} />;
