import {
  getLastItem,
  ShownRecordsView,
  useNavigation,
  useRecordsOf,
  useTranslator,
  useWholeList,
} from '@yav/core';
import { Text } from '@yav/ui';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Captioned } from '../shared/Captioned';
import { OpportunityCard } from './OpportunityCard';
import type { OpportunityRecord } from './OpportunityRecord';
import { opportunityReducer } from './opportunitySlice';
import { getCurrencySymbol } from './useAmountFormat';

function LastOpportunity({ opportunities }: { opportunities: OpportunityRecord[] }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const statuses = useWholeList(opportunityReducer.places.opportunityStatusList);
  const last = getLastItem(opportunities, 'expectedCloseDate');
  if (!last) return <Text>{t('Crm_NoOpportunityAssociated')}</Text>;

  return (
    <Captioned caption="Crm_LastOpportunity">
      <OpportunityCard
        reference={last.opportunitySeq}
        name={last.name}
        amount={last.amount}
        currencySymbol={getCurrencySymbol(last.currency)}
        expectedCloseDate={last.expectedCloseDate}
        opportunityScoring={last.opportunityRating}
        opportunityStatus={last.opportunityStatus}
        allOpportunityStatus={statuses}
        style={styles.card}
        onPress={() => navigate('OpportunityDetailsScreen', { opportunityId: last.id })}
      />
    </Captioned>
  );
}

/** The last opportunity of a client or prospect. */
export function DropdownOpportunityView({ partnerId }: { partnerId: number }) {
  const partner = useMemo(() => ({ id: partnerId }), [partnerId]);
  const source = useRecordsOf<OpportunityRecord>(
    opportunityReducer.places.partnerOpportunityList,
    partner,
  );

  return (
    <ShownRecordsView source={source}>
      {(opportunities) => <LastOpportunity opportunities={opportunities} />}
    </ShownRecordsView>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0 } });
