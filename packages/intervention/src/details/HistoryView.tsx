import { RecordList, type RecordListTable, useTypes } from '@yav/core';
import { copiedInterventions } from '../interventions/copiedInterventions';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { interventionReducer } from '../interventions/interventionSlice';
import { InterventionHeader } from './InterventionHeader';

const HISTORY: RecordListTable<InterventionRecord> = {
  ...copiedInterventions,
  place: interventionReducer.places.interventionList,
  placeholder: 'Base_Search',
  displayRecord: ({ sequence }) => sequence ?? '',
  keepsFound: true,
};

/** What has been done for the customer before. */
export function HistoryView({ intervention }: { intervention: InterventionRecord }) {
  const { Finished } = useTypes().Intervention.statusSelect;
  return (
    <RecordList
      table={HISTORY}
      search={{ deliveredPartnerId: intervention.deliveredPartner?.id, statusList: [Finished] }}
      foldedHeader={<InterventionHeader intervention={intervention} />}
    />
  );
}
