import {
  RecordScreen,
  type ScreenProps,
  usePreparedCustomFields,
  useStoredRecord,
} from '@yav/core';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { controlEntryReducer } from '../controlEntries/controlEntrySlice';
import { MODEL } from '../models/MODEL';
import { MEASURES, SampleLineForm } from './SampleLineForm';
import { useEntryLines } from './useLineWalk';

export function ControlEntryFormScreen({ route }: ScreenProps<'ControlEntryFormScreen'>) {
  const { controlEntryId, ...start } = route.params;
  usePreparedCustomFields(MODEL.ControlEntryPlanLine, MEASURES);
  const source = useStoredRecord<ControlEntryRecord>(
    controlEntryReducer.places.controlEntry,
    controlEntryId,
  );
  const lines = useEntryLines(controlEntryId);
  return (
    <RecordScreen source={source} hasOwnScroll>
      {(controlEntry) => <SampleLineForm controlEntry={controlEntry} lines={lines} {...start} />}
    </RecordScreen>
  );
}
