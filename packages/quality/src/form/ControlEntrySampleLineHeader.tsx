import { RecordSummary, useTranslator, useTypes } from '@yav/core';
import { LabelText } from '@yav/ui';
import type { ControlEntrySampleLineRecord } from '../sampleLines/controlEntrySampleLineSlice';

/** What is being controlled: the sample, the characteristic, and the result so far. */
export function ControlEntrySampleLineHeader({
  line: { controlEntrySample, controlPlanLine, resultSelect },
}: {
  line: ControlEntrySampleLineRecord;
}) {
  const { t } = useTranslator();
  const { ControlEntrySample } = useTypes();
  return (
    <RecordSummary
      texts={[{ title: `${t('Quality_Sample')} :`, value: controlEntrySample?.fullName }]}
      badges={[{ selection: ControlEntrySample?.resultSelect, value: resultSelect }]}
    >
      <LabelText
        title={`${t('Quality_Characteristic')} :`}
        value={controlPlanLine?.name || controlPlanLine?.characteristic?.name}
        size={16}
      />
    </RecordSummary>
  );
}
