import { type RecordCardProps, RecordListScreen, type RecordListTable } from '@yav/core';
import { memo } from 'react';
import { assignedFilter } from '../shared/assignedFilter';
import { statusFilter } from '../shared/statusFilter';
import type { OpportunityRecord } from './OpportunityRecord';
import { OpportunityRow } from './OpportunityRow';
import { opportunityReducer } from './opportunitySlice';

const { opportunityList, opportunityStatusList } = opportunityReducer.places;

const OPPORTUNITIES: RecordListTable<OpportunityRecord> = {
  place: opportunityList,
  Card: memo(({ record: opportunity, onOpen }: RecordCardProps<OpportunityRecord>) => (
    <OpportunityRow opportunity={opportunity} onPress={() => onOpen(opportunity)} />
  )),
  screen: 'OpportunityDetailsScreen',
  param: 'opportunityId',
  placeholder: 'Crm_Opportunity',
  displayRecord: ({ opportunitySeq }) => opportunitySeq ?? '',
  keepsFound: true,
  filters: [assignedFilter, statusFilter(opportunityStatusList)],
};

export const OpportunityListScreen = () => <RecordListScreen table={OPPORTUNITIES} />;
