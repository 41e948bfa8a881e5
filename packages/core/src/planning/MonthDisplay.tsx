import { Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { DateValue } from '../values/calendar';
import { getMonthName } from './agendaDates';

/** The title of the month that begins the day after. */
export function MonthDisplay({ date, isFirst }: { date: DateValue; isFirst: boolean }) {
  const { secondaryColor_dark } = useThemeColor();
  const { t } = useTranslator();

  return (
    <View style={isFirst ? styles.gap : styles.space}>
      <Text fontSize={24} textColor={secondaryColor_dark.background} style={styles.title}>
        {t(getMonthName(date))}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  gap: { height: 120, justifyContent: 'flex-end' },
  space: { marginTop: 24 },
  title: { textAlign: 'center', paddingRight: 64 },
});
