import { Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import { type DateValue, toDate } from '../values/calendar';
import { getDayKey, getShortName } from './agendaDates';

/** The column that names a day; empty beside its further entries. */
export function DayDisplay({ date }: { date?: DateValue | null }) {
  const { primaryColor, text } = useThemeColor();
  const { t } = useTranslator();
  if (date == null) return <View style={styles.column} />;

  const color = getDayKey(date) === getDayKey(new Date()) ? primaryColor.background : text;
  return (
    <View style={styles.column}>
      <Text textColor={color} style={styles.figure}>
        {toDate(date).getDate()}
      </Text>
      <Text textColor={color} fontSize={14}>
        {t(getShortName(date))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 56, alignItems: 'center' },
  figure: { fontSize: 28, fontWeight: '200' },
});
