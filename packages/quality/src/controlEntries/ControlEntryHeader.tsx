import { DateDisplay, RecordSummary, useTranslator, useTypes } from '@yav/core';
import { LabelText } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { ControlEntryRecord } from './ControlEntryRecord';

/** What the screens of a control entry tell of it at their top. */
export function ControlEntryHeader({ controlEntry }: { controlEntry: ControlEntryRecord }) {
  const { t } = useTranslator();
  const { ControlEntry } = useTypes();
  const { name, statusSelect, sampleCount, entryDateTime, controlPlan } = controlEntry;
  return (
    <RecordSummary
      title={name}
      badges={[{ selection: ControlEntry?.statusSelect, value: statusSelect }]}
    >
      <View style={styles.row}>
        <View style={styles.count}>
          <LabelText title={`${t('Quality_SampleCount')} :`} value={sampleCount ?? 0} />
        </View>
        <DateDisplay date={entryDateTime} size={16} />
      </View>
      {controlPlan && (
        <LabelText title={`${t('Quality_ControlPlan')} :`} value={controlPlan.name} />
      )}
    </RecordSummary>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { flex: 1 },
});
