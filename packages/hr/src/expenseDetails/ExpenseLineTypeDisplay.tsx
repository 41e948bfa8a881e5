import { useTranslator } from '@yav/core';
import { NumberBubble, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { ExpenseLineTypeSwitch } from './ExpenseLineTypeSwitch';
import type { ShownLines } from './useShownLines';

const TITLES = { general: 'Hr_General', kilometric: 'Hr_Kilometric' } as const;

/** Names the kind of lines that a report has; with both kinds, it switches between them. */
export function ExpenseLineTypeDisplay(lines: ShownLines) {
  const { t } = useTranslator();
  const { mode, totals } = lines;
  if (totals.general > 0 && totals.kilometric > 0) return <ExpenseLineTypeSwitch {...lines} />;
  const total = totals[mode];
  return (
    <View style={styles.title}>
      <Text writingType="title">{t(total > 0 ? TITLES[mode] : 'Hr_NoExpenseLine')}</Text>
      {total > 0 && <NumberBubble number={total} />}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
