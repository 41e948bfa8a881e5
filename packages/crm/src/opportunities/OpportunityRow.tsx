import { useSelector } from '@yav/core';
import type { ComponentProps } from 'react';
import { OpportunityCard } from './OpportunityCard';
import type { OpportunityRecord } from './OpportunityRecord';
import { getCurrencySymbol } from './useAmountFormat';

type OpportunityRowProps = { opportunity: OpportunityRecord } & Pick<
  ComponentProps<typeof OpportunityCard>,
  'style' | 'onPress'
>;

export const OpportunityRow = ({ opportunity, ...card }: OpportunityRowProps) => (
  <OpportunityCard
    {...card}
    reference={opportunity.opportunitySeq}
    name={opportunity.name}
    amount={opportunity.amount}
    currencySymbol={getCurrencySymbol(opportunity.currency)}
    expectedCloseDate={opportunity.expectedCloseDate}
    opportunityScoring={opportunity.opportunityRating}
    opportunityStatus={opportunity.opportunityStatus}
    allOpportunityStatus={useSelector((state) => state.opportunity.opportunityStatusList)}
  />
);
