import {
  dayFilter,
  type RecordCardProps,
  RecordListScreen,
  type RecordListTable,
  selectionFilter,
  toggleFilter,
} from '@yav/core';
import { memo } from 'react';
import { ControlEntryCard } from './ControlEntryCard';
import type { ControlEntryRecord } from './ControlEntryRecord';
import { controlEntryReducer } from './controlEntrySlice';

const ControlEntryRow = memo(
  ({ record: controlEntry, onOpen }: RecordCardProps<ControlEntryRecord>) => (
    <ControlEntryCard
      {...controlEntry}
      controlEntryId={controlEntry.id}
      occasion={controlEntry}
      onPress={() => onOpen(controlEntry)}
    />
  ),
);

const CONTROL_ENTRIES: RecordListTable<ControlEntryRecord> = {
  place: controlEntryReducer.places.controlEntryList,
  Card: ControlEntryRow,
  screen: 'ControlEntryDetailsScreen',
  param: 'controlEntryId',
  keepsRows: true,
  filters: [
    [
      toggleFilter('isInspector', {
        spot: 'fixed',
        getArguments: (isInspector, userId) => ({ isInspector, userId }),
      }),
      dayFilter('date'),
    ],
    selectionFilter('selectedStatus', { type: 'ControlEntry', isMulti: true }),
  ],
};

export const ControlEntryListScreen = () => <RecordListScreen table={CONTROL_ENTRIES} />;
