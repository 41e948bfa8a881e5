import { FormScreen, type ScreenProps } from '@yav/core';
import type { OpportunityRecord } from './OpportunityRecord';
import { createOpportunity, opportunityReducer, updateOpportunity } from './opportunitySlice';

const NEW_OPPORTUNITY = {
  amount: 0,
  recurrentAmount: 0,
  opportunityRating: 0,
  probability: '0',
  worstCase: '0',
  expectedDurationOfRecurringRevenue: 0,
  bestCase: '0',
};

const withName = (opportunity: OpportunityRecord) => ({
  ...opportunity,
  name: opportunity.name || opportunity.partner?.fullName,
});

export const OpportunityFormScreen = ({ route }: ScreenProps<'OpportunityFormScreen'>) => (
  <FormScreen<OpportunityRecord>
    formKey="crm_opportunity"
    place={opportunityReducer.places.opportunity}
    id={route.params?.opportunityId}
    getCreationValue={() => NEW_OPPORTUNITY}
    actions={[
      {
        key: 'create-opportunity',
        type: 'create',
        write: (opportunity, { user: { user } }) =>
          createOpportunity({
            opportunity: {
              ...withName(opportunity),
              user,
              company: user.activeCompany,
              team: user.activeTeam,
              currency: user.activeCompany?.currency,
            },
          }),
        after: (navigation) => navigation.navigate('OpportunityListScreen'),
      },
      {
        key: 'update-opportunity',
        type: 'update',
        write: (opportunity) => updateOpportunity({ opportunity: withName(opportunity) }),
        after: (navigation, { id }) =>
          navigation.navigate('OpportunityDetailsScreen', { opportunityId: id }),
      },
    ]}
  />
);
