/*
 * Shows the commercial follow-up of an order: its opportunity, if it has one, above rows for
 * salesperson, team, dates and last reminder. The opportunity is a component of its own, which
 * asks for the status list on mount and takes it from the store for the CRM card. Dates go through
 * the day format before they reach the rows; names and comments go in as they are.
 */
import {
  LabelledValues,
  type ServerRecord,
  useDateFormat,
  useDispatch,
  useNavigation,
  useSelector,
  useTranslator,
} from '@yav/core';
import { fetchOpportunityStatus, OpportunityCard } from '@yav/crm';
import { Text } from '@yav/ui';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

type Value = string | null;

type DropdownFollowUpViewProps = {
  opportunity?: ServerRecord | null;
  salespersonUserName?: Value;
  teamName?: Value;
  creationDate?: Value;
  expectedRealisationDate?: Value;
  endOfValidityDate?: Value;
  lastReminderDate?: Value;
  lastReminderComments?: Value;
};

/**
 * Its hooks, and with them the request for the statuses, run only for an order with an
 * opportunity, because the parent mounts it under that condition.
 */
function OrderOpportunity({ opportunity }: { opportunity: ServerRecord }) {
  const { t } = useTranslator();
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const statuses = useSelector((state) => state.opportunity.opportunityStatusList);
  // Until this request is answered, the card gets whatever list the store already holds.
  useEffect(() => {
    dispatch(fetchOpportunityStatus({}));
  }, [dispatch]);

  return (
    <>
      <Text>{t('Crm_Opportunity')}</Text>
      <OpportunityCard
        amount={opportunity.amount}
        expectedCloseDate={opportunity.expectedCloseDate}
        name={opportunity.name}
        opportunityScoring={opportunity.opportunityRating}
        reference={opportunity.opportunitySeq}
        allOpportunityStatus={statuses}
        opportunityStatus={opportunity.opportunityStatus}
        currencySymbol={opportunity.currency?.symbol ?? opportunity.currency?.name}
        onPress={() => navigate('OpportunityDetailsScreen', { opportunityId: opportunity.id })}
        style={styles.card}
      />
    </>
  );
}

/**
 * The opportunity is taken out and the remaining props gather in order. An opportunity without an
 * id is not drawn, as the id is what opens its screen.
 */
export function DropdownFollowUpView({ opportunity, ...order }: DropdownFollowUpViewProps) {
  const formatDay = useDateFormat();
  return (
    <View>
      {opportunity?.id != null && <OrderOpportunity opportunity={opportunity} />}
      <LabelledValues
        keeps={['Sale_Salesperson', 'Sale_Team', 'Sale_CreationDate', 'Sale_EndOfValidity']}
        rows={[
          ['Sale_Salesperson', order.salespersonUserName],
          ['Sale_Team', order.teamName],
          ['Sale_CreationDate', formatDay(order.creationDate)],
          ['Sale_ExpectedRealisationDate', formatDay(order.expectedRealisationDate)],
          ['Sale_EndOfValidity', formatDay(order.endOfValidityDate)],
          ['Sale_LastReminder', formatDay(order.lastReminderDate)],
          ['Base_Comment', order.lastReminderComments],
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { marginHorizontal: 0, marginVertical: 8 } });
