import { clipboardProvider, type RecordCardProps } from '@yav/core';
import { memo } from 'react';
import { InterventionDetailCard } from './InterventionDetailCard';
import type { InterventionRecord } from './InterventionRecord';

const COPYING = {
  openRecord: ({ sequence }: InterventionRecord) =>
    clipboardProvider.copyToClipboard(sequence ?? ''),
};

/** For the table of a list of past interventions: a press copies the number of one. */
export const copiedInterventions = {
  Card: memo(({ record: intervention, onOpen }: RecordCardProps<InterventionRecord>) => (
    <InterventionDetailCard
      intervention={intervention}
      isCopyCard
      onPress={() => onOpen(intervention)}
    />
  )),
  useOpening: () => COPYING,
};
