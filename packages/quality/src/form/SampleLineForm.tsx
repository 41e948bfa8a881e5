import {
  CustomFieldForm,
  ShownRecordsView,
  usePermitted,
  useStoredRecord,
  useTranslator,
  useTypes,
} from '@yav/core';
import { HeaderContainer, Screen, Text } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { MODEL } from '../models/MODEL';
import { type ControlPlanRecord, controlPlanReducer } from '../sampleLines/controlPlanSlice';
import { ControlEntry, type FillingMethod } from './ControlEntry';
import { ControlEntryFormButtons } from './ControlEntryFormButtons';
import { ControlEntryFormHeader } from './ControlEntryFormHeader';
import { type LineFormHandle, LineFormLink } from './LineFormLink';
import { useFormProgress } from './useFormProgress';
import { type EntryLines, useLineWalk } from './useLineWalk';

/** The field of a line that holds what was measured. */
export const MEASURES = 'entryAttrs';

type SampleLineFormProps = {
  controlEntry: ControlEntryRecord;
  lines: EntryLines;
  selectedMode: FillingMethod;
  sampleId?: number;
};

/** Whether the entry is over, or the user may not write its lines. */
function useIsReadonly({ statusSelect }: ControlEntryRecord) {
  const { readonly } = usePermitted({ modelName: MODEL.ControlEntryPlanLine });
  const { Draft, InProgress } = useTypes().ControlEntry?.statusSelect ?? {};
  return readonly || (statusSelect !== Draft && statusSelect !== InProgress);
}

/** One line of the entry after the other: its custom fields take the measures. */
export function SampleLineForm({
  controlEntry,
  lines,
  selectedMode,
  sampleId,
}: SampleLineFormProps) {
  const { t } = useTranslator();
  const readonly = useIsReadonly(controlEntry);
  const { id: controlEntryId, controlPlan, controlEntrySamplesList } = controlEntry;
  const { place, readLine, goTo, judge } = useLineWalk({
    lines,
    selectedMode,
    sampleId,
  });
  const { record: plan } = useStoredRecord<ControlPlanRecord>(
    controlPlanReducer.places.controlPlan,
    controlPlan?.id,
  );
  const [form, setForm] = useState<LineFormHandle>();
  const progressData = useFormProgress(
    selectedMode,
    { controlEntryId, categoryId: place?.categoryId },
    readLine,
  );

  const header = (
    <ControlEntryFormHeader
      controlEntry={controlEntry}
      // The list knows what the line is about; its result may have changed since.
      line={readLine ?? (place && { ...place.line, resultSelect: null })}
      mode={selectedMode}
      progressData={progressData}
      {...ControlEntry.getMethodTotals(
        selectedMode,
        plan?.controlPlanLinesList?.length ?? 0,
        controlEntrySamplesList?.length ?? 0,
      )}
    />
  );
  const buttons = place && (
    <ControlEntryFormButtons
      mode={selectedMode}
      canPrevious={place.previous !== undefined}
      canNext={place.next !== undefined}
      isFirstItem={place.isFirstItem}
      isLastItem={place.isLastItem}
      handlePrevious={() => goTo('previous')}
      handleNext={() => goTo('next')}
      readonly={readonly}
      form={form}
    />
  );
  return (
    <>
      <HeaderContainer expandableFilter={false} fixedItems={header} />
      <ShownRecordsView source={lines}>
        {() =>
          place ? (
            <Screen removeSpaceOnTop fixedItems={buttons}>
              <CustomFieldForm
                key={place.line.id}
                model={MODEL.ControlEntryPlanLine}
                modelId={place.line.id}
                fieldType={MEASURES}
                readonly={readonly}
                additionalActions={[
                  {
                    key: 'customAction',
                    useDefaultAction: true,
                    showToast: false,
                    postActions: judge,
                    customComponent: <LineFormLink onChange={setForm} />,
                  },
                ]}
              />
            </Screen>
          ) : (
            <Text style={styles.empty}>{t('Base_NoData')}</Text>
          )
        }
      </ShownRecordsView>
    </>
  );
}

const styles = StyleSheet.create({ empty: { textAlign: 'center', padding: 16 } });
