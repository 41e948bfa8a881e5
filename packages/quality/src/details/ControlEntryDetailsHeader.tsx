import { useTranslator } from '@yav/core';
import { CircleButton, ProgressBar } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlEntryHeader } from '../controlEntries/ControlEntryHeader';
import type { ControlEntryRecord } from '../controlEntries/ControlEntryRecord';
import { FillingMethodAlert } from '../form/FillingMethodAlert';
import { useEntryProgress } from '../progress/useEntryProgress';

/** The entry and how far it is, with the way into its form. */
export function ControlEntryDetailsHeader({ controlEntry }: { controlEntry: ControlEntryRecord }) {
  const { t } = useTranslator();
  const progress = useEntryProgress(controlEntry.id, controlEntry);
  const [isChoosing, setIsChoosing] = useState(false);
  return (
    <>
      <ControlEntryHeader controlEntry={controlEntry} />
      <View style={styles.row}>
        <ProgressBar value={progress} height={42} style={styles.bar} />
        <CircleButton
          iconName="clipboard2-fill"
          accessibilityLabel={t('Quality_FillingMethod')}
          size={44}
          isNeutralBackground
          onPress={() => setIsChoosing(true)}
        />
      </View>
      <FillingMethodAlert
        controlEntryId={controlEntry.id}
        visible={isChoosing}
        setVisible={setIsChoosing}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { width: '90%', alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { flex: 1, width: undefined },
});
