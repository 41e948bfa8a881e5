import { RecordScreen, type ScreenProps, useCustomFields, useStoredRecord } from '@yav/core';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { controlEntryReducer } from '../controlEntries/controlEntrySlice';
import { MODEL } from '../models/MODEL';
import { SampleLineForm } from './SampleLineForm';
import { useLineWalk } from './useLineWalk';

/** Of the line on the screen. They are asked for as soon as it is known, beside the entry. */
const useMeasures = (lineId?: number) =>
  useCustomFields({
    model: MODEL.ControlEntryPlanLine,
    modelId: lineId,
    fieldType: 'entryAttrs',
  });

export function ControlEntryFormScreen({ route }: ScreenProps<'ControlEntryFormScreen'>) {
  const { controlEntryId, selectedMode } = route.params;
  const source = useStoredRecord<ControlEntryRecord>(
    controlEntryReducer.places.controlEntry,
    controlEntryId,
  );
  const walk = useLineWalk(route.params);
  const measures = useMeasures(walk.place?.line.id);
  return (
    <RecordScreen source={source} hasOwnScroll>
      {(controlEntry) => (
        <SampleLineForm
          controlEntry={controlEntry}
          selectedMode={selectedMode}
          walk={walk}
          measures={measures}
        />
      )}
    </RecordScreen>
  );
}
