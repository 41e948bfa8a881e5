import {
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  recordsFilter,
  useSelector,
} from '@yav/core';
import { memo } from 'react';
import { assignedFilter } from '../shared/assignedFilter';
import { OpportunityCard } from './OpportunityCard';
import type { OpportunityRecord } from './OpportunityRecord';
import { opportunityReducer } from './opportunitySlice';
import { getCurrencySymbol } from './useAmountFormat';

const { opportunityList, opportunityStatusList } = opportunityReducer.places;

const OpportunityRow = memo(
  ({ record: opportunity, onOpen }: RecordCardProps<OpportunityRecord>) => (
    <OpportunityCard
      reference={opportunity.opportunitySeq}
      name={opportunity.name}
      amount={opportunity.amount}
      currencySymbol={getCurrencySymbol(opportunity.currency)}
      expectedCloseDate={opportunity.expectedCloseDate}
      opportunityScoring={opportunity.opportunityRating}
      opportunityStatus={opportunity.opportunityStatus}
      allOpportunityStatus={useSelector((state) => state.opportunity.opportunityStatusList)}
      onPress={() => onOpen(opportunity)}
    />
  ),
);

const OPPORTUNITIES: RecordListTable<OpportunityRecord> = {
  place: opportunityList,
  Card: OpportunityRow,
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
