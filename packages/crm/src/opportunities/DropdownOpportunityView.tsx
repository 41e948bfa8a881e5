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

/** The last opportunity of a client or prospect. */
export function DropdownOpportunityView({ partnerId }: { partnerId: number }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const partner = useMemo(() => ({ id: partnerId }), [partnerId]);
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
