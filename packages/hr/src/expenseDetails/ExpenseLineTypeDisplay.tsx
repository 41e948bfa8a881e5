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
  if (totals.general && totals.kilometric) return <ExpenseLineTypeSwitch {...lines} />;
  const total = totals[mode];
  const isEmpty = totals.general === 0 && totals.kilometric === 0;
  return (
    <View style={styles.title}>
      {isEmpty && <Text writingType="title">{t('Hr_NoExpenseLine')}</Text>}
      {total ? (
        <>
          <Text writingType="title">{t(TITLES[mode])}</Text>
          <NumberBubble number={total} />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
