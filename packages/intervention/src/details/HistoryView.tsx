import {
  clipboardProvider,
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  useTypes,
} from '@yav/core';
import { memo } from 'react';
import { InterventionDetailCard } from '../interventions/InterventionDetailCard';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { interventionReducer } from '../interventions/interventionSlice';
import { InterventionHeader } from './InterventionHeader';

const COPYING = {
  openRecord: ({ sequence }: InterventionRecord) =>
    clipboardProvider.copyToClipboard(sequence ?? ''),
};

const HISTORY: RecordListTable<InterventionRecord> = {
  place: interventionReducer.places.interventionList,
  Card: memo(({ record: intervention, onOpen }: RecordCardProps<InterventionRecord>) => (
    <InterventionDetailCard
      intervention={intervention}
      isCopyCard
      onPress={() => onOpen(intervention)}
    />
  )),
  placeholder: 'Base_Search',
  displayRecord: ({ sequence }) => sequence ?? '',
  keepsFound: true,
  useOpening: () => COPYING,
};

/** What has been done for the customer before. */
export function HistoryView({ intervention }: { intervention: InterventionRecord }) {
  const { Finished } = useTypes().Intervention.statusSelect;
  return (
    <RecordList
      table={HISTORY}
      search={{ deliveredPartnerId: intervention.deliveredPartner?.id, statusList: [Finished] }}
    >
      <InterventionHeader intervention={intervention} />
    </RecordList>
  );
}
