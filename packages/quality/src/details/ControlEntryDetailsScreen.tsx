import {
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  RecordScreen,
  type ScreenProps,
  useNavigation,
  useStoredRecord,
  useTypes,
} from '@yav/core';
import { memo, useMemo } from 'react';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { controlEntryReducer } from '../controlEntries/controlEntrySlice';
import { ControlEntry } from '../form/ControlEntry';
import { ControlEntryDetailsButtons } from './ControlEntryDetailsButtons';
import { ControlEntryDetailsHeader } from './ControlEntryDetailsHeader';
import { ControlEntrySampleCard } from './ControlEntrySampleCard';
import {
  type ControlEntrySampleRecord,
  controlEntrySampleReducer,
} from './controlEntrySampleSlice';

const SampleRow = memo(({ record: sample, onOpen }: RecordCardProps<ControlEntrySampleRecord>) => (
  <ControlEntrySampleCard
    controlEntrySampleId={sample.id}
    samplefullName={sample.fullName}
    resultSelect={sample.resultSelect}
    occasion={sample}
    onPress={() => onOpen(sample)}
  />
));

const SAMPLES: RecordListTable<ControlEntrySampleRecord, ControlEntryRecord> = {
  place: controlEntrySampleReducer.places.controlEntrySampleList,
  Card: SampleRow,
  useOpening: ({ id: controlEntryId }) => {
    const { navigate } = useNavigation();
    return useMemo(
      () => ({
        openRecord: ({ id: sampleId }: ControlEntrySampleRecord) =>
          navigate('ControlEntryFormScreen', {
            controlEntryId,
            selectedMode: ControlEntry.fillingMethod.Sample,
            sampleId,
          }),
      }),
      [navigate, controlEntryId],
    );
  },
};

export function ControlEntryDetailsScreen({ route }: ScreenProps<'ControlEntryDetailsScreen'>) {
  const statuses = useTypes().ControlEntry?.statusSelect;
  const source = useStoredRecord<ControlEntryRecord>(
    controlEntryReducer.places.controlEntry,
    route.params.controlEntryId,
  );
  return (
    <RecordScreen
      source={source}
      header={(controlEntry) => <ControlEntryDetailsHeader controlEntry={controlEntry} />}
      fixedItems={(controlEntry) =>
        statuses && controlEntry.statusSelect === statuses.InProgress ? (
          <ControlEntryDetailsButtons controlEntry={controlEntry} />
        ) : null
      }
      hasOwnScroll
    >
      {(controlEntry) => (
        <RecordList table={SAMPLES} owner={controlEntry} occasion={controlEntry} />
      )}
    </RecordScreen>
  );
}
