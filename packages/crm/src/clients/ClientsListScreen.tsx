import { type RecordCardProps, RecordListScreen, type RecordListTable } from '@yav/core';
import { memo } from 'react';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { PartnerRecordCard } from '../partners/PartnerRecordCard';
import { personList } from '../shared/personList';
import { clientReducer } from './clientSlice';

const CLIENTS: RecordListTable<PartnerRecord> = {
  ...personList,
  place: clientReducer.places.clientList,
  Card: memo(({ record: client, onOpen }: RecordCardProps<PartnerRecord>) => (
    <PartnerRecordCard partner={client} onPress={() => onOpen(client)} />
  )),
  screen: 'ClientDetailsScreen',
  param: 'idClient',
  placeholder: 'Crm_Clients',
};

export const ClientsListScreen = () => <RecordListScreen table={CLIENTS} />;
