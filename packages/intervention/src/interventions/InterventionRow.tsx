/*
 * Adapts the detail card to the props of a record list; memo skips rows whose record and onOpen
 * are unchanged while the list renders again.
 */
import type { RecordCardProps } from '@yav/core';
import { memo } from 'react';
import { InterventionDetailCard } from './InterventionDetailCard';
import type { InterventionRecord } from './InterventionRecord';

export const InterventionRow = memo(
  ({ record: intervention, onOpen }: RecordCardProps<InterventionRecord>) => (
    <InterventionDetailCard intervention={intervention} onPress={() => onOpen(intervention)} />
  ),
);
