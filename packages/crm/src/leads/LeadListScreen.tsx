import { type RecordCardProps, RecordListScreen, type RecordListTable } from '@yav/core';
import { memo } from 'react';
import { personList } from '../shared/personList';
import { statusFilter } from '../shared/statusFilter';
import type { LeadRecord } from './LeadRecord';
import { LeadRow } from './LeadRow';
import { leadReducer } from './leadSlice';

const LEADS: RecordListTable<LeadRecord> = {
  ...personList,
  place: leadReducer.places.leadList,
  Card: memo(({ record: lead, onOpen }: RecordCardProps<LeadRecord>) => (
    <LeadRow lead={lead} onPress={() => onOpen(lead)} />
  )),
  screen: 'LeadDetailsScreen',
  param: 'idLead',
  placeholder: 'Crm_Leads',
  filters: [...personList.filters, statusFilter(leadReducer.places.leadStatusList)],
};

export const LeadListScreen = () => <RecordListScreen table={LEADS} />;
