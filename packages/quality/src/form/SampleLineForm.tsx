import {
  OpenCustomFieldForm,
  type ReadCustomFields,
  ShownRecordsView,
  usePermitted,
  useStoredRecord,
  useTranslator,
  useTypes,
} from '@yav/core';
import { HeaderContainer, Text } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { MODEL } from '../models/MODEL';
import { type ControlPlanRecord, controlPlanReducer } from '../sampleLines/controlPlanSlice';
import { ControlEntry, type FillingMethod } from './ControlEntry';
import { ControlEntryFormButtons } from './ControlEntryFormButtons';
import { ControlEntryFormHeader } from './ControlEntryFormHeader';
import { LineFormFrame, LineFormLink } from './LineFormFrame';
import { useFormProgress } from './useFormProgress';
import type { LineWalk } from './useLineWalk';

type SampleLineFormProps = {
  controlEntry: ControlEntryRecord;
  selectedMode: FillingMethod;
  walk: LineWalk;
  /** The custom fields of the line where the walk is. */
  measures: ReadCustomFields;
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
  selectedMode,
  walk: { lines, place, readLine, goTo, judge },
  measures,
}: SampleLineFormProps) {
  const { t } = useTranslator();
  const readonly = useIsReadonly(controlEntry);
  const { id: controlEntryId, controlPlan, controlEntrySamplesList } = controlEntry;
  const { record: plan } = useStoredRecord<ControlPlanRecord>(
    controlPlanReducer.places.controlPlan,
    controlPlan?.id,
  );
  const progressData = useFormProgress(selectedMode, {
    controlEntryId,
    categoryId: place?.categoryId,
    lineId: place?.line.id,
  });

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
  return (
    <>
      <HeaderContainer expandableFilter={false} fixedItems={header} />
      <ShownRecordsView source={lines}>
        {() =>
          place ? (
            <LineFormFrame
              buttons={(form) => (
                <ControlEntryFormButtons
                  mode={selectedMode}
                  lineId={place.line.id}
                  canPrevious={place.previous !== undefined}
                  canNext={place.next !== undefined}
                  isFirstItem={place.isFirstItem}
                  isLastItem={place.isLastItem}
                  handlePrevious={() => goTo('previous')}
                  handleNext={() => goTo('next')}
                  readonly={readonly}
                  form={form}
                />
              )}
            >
              <OpenCustomFieldForm
                key={place.line.id}
                source={measures}
                readonly={readonly}
                additionalActions={[
                  {
                    key: 'customAction',
                    useDefaultAction: true,
                    showToast: false,
                    postActions: judge,
                    customComponent: <LineFormLink />,
                  },
                ]}
              />
            </LineFormFrame>
          ) : (
            <Text style={styles.empty}>{t('Base_NoData')}</Text>
          )
        }
      </ShownRecordsView>
    </>
  );
}

const styles = StyleSheet.create({ empty: { textAlign: 'center', padding: 16 } });
