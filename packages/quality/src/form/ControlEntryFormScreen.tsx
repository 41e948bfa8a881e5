import { RecordScreen, type ScreenProps, useStoredRecord } from '@yav/core';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { controlEntryReducer } from '../controlEntries/controlEntrySlice';
import { SampleLineForm } from './SampleLineForm';

export function ControlEntryFormScreen({ route }: ScreenProps<'ControlEntryFormScreen'>) {
  const { controlEntryId, ...start } = route.params;
  const source = useStoredRecord<ControlEntryRecord>(
    controlEntryReducer.places.controlEntry,
    controlEntryId,
  );
  return (
    <RecordScreen source={source} hasOwnScroll>
      {(controlEntry) => <SampleLineForm controlEntry={controlEntry} {...start} />}
    </RecordScreen>
  );
}
