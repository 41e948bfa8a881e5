import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordsFilter,
} from '@yav/core';
import { memo } from 'react';
import { assignedFilter } from '../shared/assignedFilter';
import type { LeadRecord } from './LeadRecord';
import { LeadRow } from './LeadRow';
import { leadReducer } from './leadSlice';

const LEADS: RecordListTable<LeadRecord> = {
  place: leadReducer.places.leadList,
  Card: memo(({ record: lead, onOpen }: RecordCardProps<LeadRecord>) => (
    <LeadRow lead={lead} onPress={() => onOpen(lead)} />
  )),
  screen: 'LeadDetailsScreen',
  param: 'idLead',
  placeholder: 'Crm_Leads',
  displayRecord: ({ simpleFullName }) => simpleFullName ?? '',
  keepsFound: true,
  filters: [
    assignedFilter,
    recordsFilter('statusList', {
      place: leadReducer.places.leadStatusList,
      title: 'Base_Status',
      spot: 'fixed',
    }),
  ],
};

export const LeadListScreen = () => <RecordListScreen table={LEADS} />;
