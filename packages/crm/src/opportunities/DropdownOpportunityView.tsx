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
import type { OpportunityRecord } from './OpportunityRecord';
import { OpportunityRow } from './OpportunityRow';
import { opportunityReducer } from './opportunitySlice';

const { partnerOpportunityList, opportunityStatusList } = opportunityReducer.places;

type DropdownOpportunityViewProps = {
  partnerId: number;
  /** Another one (by identity) asks again: the partner as the store holds it. */
  occasion?: unknown;
};

/** The last opportunity of a client or prospect. */
export function DropdownOpportunityView({ partnerId, occasion }: DropdownOpportunityViewProps) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the occasion asks for the same again.
  const partner = useMemo(() => ({ id: partnerId }), [partnerId, occasion]);
  const source = useRecordsOf<OpportunityRecord>(partnerOpportunityList, partner);
  useWholeList(opportunityStatusList);

  return (
    <ShownRecordsView source={source}>
      {(opportunities) => {
        const last = getLastItem(opportunities, 'expectedCloseDate');
        if (!last) return <Text>{t('Crm_NoOpportunityAssociated')}</Text>;
        return (
          <Captioned caption="Crm_LastOpportunity">
            <OpportunityRow
              opportunity={last}
              style={styles.card}
              onPress={() => navigate('OpportunityDetailsScreen', { opportunityId: last.id })}
            />
          </Captioned>
        );
      }}
    </ShownRecordsView>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0 } });
