import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordsFilter,
} from '@yav/core';
import { memo } from 'react';
import { assignedFilter } from '../shared/assignedFilter';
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
  filters: [
    assignedFilter,
    recordsFilter('statusList', {
      place: opportunityStatusList,
      title: 'Base_Status',
      spot: 'fixed',
    }),
  ],
};

export const OpportunityListScreen = () => <RecordListScreen table={OPPORTUNITIES} />;
