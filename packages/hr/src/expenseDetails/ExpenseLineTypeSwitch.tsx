import { useTranslator } from '@yav/core';
import { NumberBubble, ToggleSwitch } from '@yav/ui';
import { StyleSheet } from 'react-native';
import type { ShownLines } from './useShownLines';

/** Switches between the two kinds of lines of a report. */
export function ExpenseLineTypeSwitch({ mode, totals, setMode }: ShownLines) {
  const { t } = useTranslator();
  return (
    <ToggleSwitch
      leftTitle={t('Hr_General')}
      leftElement={<NumberBubble number={totals.general} />}
      rightTitle={t('Hr_Kilometric')}
      rigthElement={<NumberBubble number={totals.kilometric} />}
      defaultActiveSide={mode === 'general' ? 'left' : 'right'}
      onSwitch={() => setMode(mode === 'general' ? 'kilometric' : 'general')}
      styleContainer={styles.toggle}
    />
  );
}

const styles = StyleSheet.create({ toggle: { flex: 1 } });
