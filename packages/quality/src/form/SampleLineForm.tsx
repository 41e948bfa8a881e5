import {
  CustomFieldForm,
  type ServerRecord,
  ShownRecordsView,
  useNavigation,
  usePermitted,
  useRecordsOf,
  useStoredRecord,
  useTranslator,
  useTypes,
} from '@yav/core';
import { HeaderContainer, Text } from '@yav/ui';
import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { MODEL } from '../models/MODEL';
import { checkComformity } from '../sampleLines/checkComformity';
import {
  type ControlEntrySampleLineRecord,
  controlEntrySampleLineReducer,
} from '../sampleLines/controlEntrySampleLineSlice';
import { type ControlPlanRecord, controlPlanReducer } from '../sampleLines/controlPlanSlice';
import { ControlEntry, type FillingMethod } from './ControlEntry';
import { ControlEntryFormButtons } from './ControlEntryFormButtons';
import { ControlEntryFormHeader } from './ControlEntryFormHeader';
import { findLinePlace } from './findLinePlace';
import { useFormProgress } from './useFormProgress';
import { useResultToast } from './useResultToast';

const { sampleLine, sampleLineOfEntryList } = controlEntrySampleLineReducer.places;

type SampleLineFormProps = {
  controlEntry: ControlEntryRecord;
  selectedMode: FillingMethod;
  sampleId?: number;
};

/** Whether the entry is over, or the user may not write its lines. */
function useIsReadonly({ statusSelect }: ControlEntryRecord) {
  const { readonly } = usePermitted({ modelName: MODEL.ControlEntryPlanLine });
  const statuses = useTypes().ControlEntry?.statusSelect;
  return readonly || ![statuses?.Draft, statuses?.InProgress].includes(statusSelect);
}

/** Goes through the lines of an entry: each is filled, saved, and judged by the server. */
export function SampleLineForm({ controlEntry, selectedMode, sampleId }: SampleLineFormProps) {
  const { t } = useTranslator();
  const navigation = useNavigation();
  const showResult = useResultToast();
  const notControlled = useTypes().ControlEntrySample?.resultSelect?.NotControlled;
  const isReadonly = useIsReadonly(controlEntry);
  const { id: controlEntryId, controlPlan, controlEntrySamplesList } = controlEntry;

  // An entry that is read again has the same lines.
  const owner = useMemo(() => ({ id: controlEntryId }), [controlEntryId]);
  const lines = useRecordsOf<ControlEntrySampleLineRecord>(sampleLineOfEntryList, owner);
  const plan = useStoredRecord<ControlPlanRecord>(
    controlPlanReducer.places.controlPlan,
    controlPlan?.id,
  ).record;

  const [lineId, setLineId] = useState<number>();
  const place = findLinePlace(lines.rows, { selectedMode, lineId, sampleId });
  const line = place?.line;
  const readLine = useStoredRecord<ControlEntrySampleLineRecord>(sampleLine, line?.id).record;
  const progressData = useFormProgress(
    selectedMode,
    { controlEntryId, categoryId: place?.categoryId },
    readLine,
  );

  const shownLineId = useRef<number>(undefined);
  useEffect(() => {
    shownLineId.current = line?.id;
    return () => {
      shownLineId.current = undefined;
    };
  }, [line?.id]);

  const goTo = (target: ControlEntrySampleLineRecord | undefined) => {
    if (readLine && readLine.resultSelect === notControlled) showResult(notControlled);
    setLineId(target?.id);
  };
  const judge = async (saved?: ServerRecord) => {
    if (!saved) return;
    showResult(await checkComformity({ object: saved }));
    if (shownLineId.current !== saved.id) return;
    if (place?.next) setLineId(place.next.id);
    else if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <>
      <HeaderContainer
        expandableFilter={false}
        fixedItems={
          <ControlEntryFormHeader
            controlEntry={controlEntry}
            // The list knows what the line is about; its result may have changed since.
            line={readLine ?? (line && { ...line, resultSelect: null })}
            mode={selectedMode}
            progressData={progressData}
            {...ControlEntry.getMethodTotals(
              selectedMode,
              plan?.controlPlanLinesList?.length ?? 0,
              controlEntrySamplesList?.length ?? 0,
            )}
          />
        }
      />
      <ShownRecordsView source={lines}>
        {() =>
          place ? (
            <CustomFieldForm
              key={place.line.id}
              model={MODEL.ControlEntryPlanLine}
              modelId={place.line.id}
              fieldType="entryAttrs"
              readonly={isReadonly}
              additionalActions={[
                {
                  key: 'customAction',
                  useDefaultAction: true,
                  showToast: false,
                  postActions: judge,
                  customComponent: (
                    <ControlEntryFormButtons
                      mode={selectedMode}
                      canPrevious={place.previous !== undefined}
                      canNext={place.next !== undefined}
                      isFirstItem={place.isFirstItem}
                      isLastItem={place.isLastItem}
                      handlePrevious={() => goTo(place.previous)}
                      handleNext={() => goTo(place.next)}
                      readonly={isReadonly}
                    />
                  ),
                },
              ]}
            />
          ) : (
            <Text style={styles.empty}>{t('Base_NoData')}</Text>
          )
        }
      </ShownRecordsView>
    </>
  );
}

const styles = StyleSheet.create({ empty: { textAlign: 'center', padding: 16 } });
