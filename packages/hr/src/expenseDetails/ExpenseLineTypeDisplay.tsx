import { useTranslator } from '@yav/core';
import { NumberBubble, Text, ToggleSwitch } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import type { ExpenseLineMode } from '../models/ExpenseLineType';
import type { ShownLines } from './useShownLines';

type ExpenseLineTypeDisplayProps = Pick<ShownLines, 'mode' | 'totals' | 'setMode'>;

const TITLES = { general: 'Hr_General', kilometric: 'Hr_Kilometric' } as const;

const other = (mode: ExpenseLineMode) => (mode === 'general' ? 'kilometric' : 'general');

/** Names the kind of lines that a report has; with both kinds, it switches between them. */
export function ExpenseLineTypeDisplay({ mode, totals, setMode }: ExpenseLineTypeDisplayProps) {
  const { t } = useTranslator();
  if (totals.general > 0 && totals.kilometric > 0) {
    return (
      <ToggleSwitch
        leftTitle={t(TITLES.general)}
        leftElement={<NumberBubble number={totals.general} />}
        rightTitle={t(TITLES.kilometric)}
        rigthElement={<NumberBubble number={totals.kilometric} />}
        defaultActiveSide={mode === 'general' ? 'left' : 'right'}
        onSwitch={() => setMode(other(mode))}
        styleContainer={styles.toggle}
      />
    );
  }
  const total = totals[mode];
  return (
    <View style={styles.title}>
      <Text writingType="title">{t(total > 0 ? TITLES[mode] : 'Hr_NoExpenseLine')}</Text>
      {total > 0 && <NumberBubble number={total} />}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { flex: 1 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
