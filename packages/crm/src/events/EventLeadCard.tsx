import { useNavigation, useStoredRecord, useWholeList } from '@yav/core';
import type { LeadRecord } from '../leads/LeadRecord';
import { LeadRow } from '../leads/LeadRow';
import { leadReducer } from '../leads/leadSlice';
import type { EventRecord } from './EventRecord';

export function EventLeadCard({ event }: { event: EventRecord }) {
  const { navigate } = useNavigation();
  const { record: lead } = useStoredRecord<LeadRecord>(
    leadReducer.places.lead,
    event.eventLead?.id,
  );
  useWholeList(leadReducer.places.leadStatusList);
  if (!lead) return null;
  return <LeadRow lead={lead} onPress={() => navigate('LeadDetailsScreen', { idLead: lead.id })} />;
}
