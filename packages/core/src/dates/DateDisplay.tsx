import { Icon, Text, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { getFullDateItems } from '../translations/dateTexts';
import { useTranslator } from '../translations/useTranslator';
import type { DateValue } from '../values/calendar';

type DateDisplayProps = { date?: DateValue | null; size?: number; displayYear?: boolean };

/** A date with the name of its day: Mon 5 Feb. */
export function DateDisplay({ date, size = 18, displayYear = false }: DateDisplayProps) {
  const { secondaryColor } = useThemeColor();
  const I18n = useTranslator();
  const items = getFullDateItems(date, I18n);
  if (!items) return null;

  return (
    <View style={styles.row}>
      <Icon
        name="calendar-event"
        size={size}
        color={secondaryColor.foreground}
        style={styles.icon}
      />
      <Text fontSize={size}>{items.day}</Text>
      <Text writingType="important" fontSize={size}>
        {` ${items.date} ${items.month}${displayYear ? ` ${items.year}` : ''}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 8 },
});
