import { DateDisplay, RecordSummary, useTypes } from '@yav/core';
import { LabelText } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { InterventionRecord } from '../interventions/InterventionRecord';

/** Heads all that belongs to an intervention. */
export function InterventionHeader({ intervention }: { intervention: InterventionRecord }) {
  const { Intervention } = useTypes();
  const { sequence, statusSelect, interventionType, planifStartDateTime, deliveredPartner } =
    intervention;
  return (
    <RecordSummary
      title={sequence}
      badges={[{ selection: Intervention?.statusSelect, value: statusSelect }]}
    >
      <View style={styles.row}>
        <View style={styles.type}>
          {interventionType && (
            <LabelText iconName="tools" size={16} title={interventionType.name} />
          )}
        </View>
        <DateDisplay date={planifStartDateTime} size={14} />
      </View>
      {deliveredPartner && (
        <LabelText iconName="person-fill" size={16} title={deliveredPartner.fullName} />
      )}
    </RecordSummary>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  type: { flexShrink: 1 },
});
