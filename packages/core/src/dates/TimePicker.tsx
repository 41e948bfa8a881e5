import { Increment, Text } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';

type TimePickerProps = { date: Date; onChange: (date: Date) => void };

/** The time of a date, by steps or typed. The day stays. */
export function TimePicker({ date, onChange }: TimePickerProps) {
  const { t } = useTranslator();
  const change = (hours: number, minutes: number) => {
    const chosen = new Date(date);
    chosen.setHours(hours, minutes, 0, 0);
    onChange(chosen);
  };

  return (
    <View style={styles.row}>
      <Increment
        value={date.getHours()}
        onValueChange={(hours) => change(hours, date.getMinutes())}
        scale={0}
        minDigits={2}
        maxValue={23}
        accessibilityLabel={t('Base_Hours')}
        style={styles.part}
      />
      <Text writingType="title">:</Text>
      <Increment
        value={date.getMinutes()}
        onValueChange={(minutes) => change(date.getHours(), minutes)}
        scale={0}
        minDigits={2}
        maxValue={59}
        accessibilityLabel={t('Base_Minutes')}
        style={styles.part}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 8 },
  part: { flex: 1, width: undefined },
});
