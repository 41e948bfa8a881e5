import { Text, useThemeColor } from '@yav/ui';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getFullDateText } from '../translations/dateTexts';
import { useTranslator } from '../translations/useTranslator';
import { addDays, getDayKey, getShortName } from './agendaDates';

const DAYS_PER_WEEK = 7;

type WeekStripProps = {
  selectedDay: Date;
  markedDates: Record<string, { marked: boolean }>;
  onDayPress: (day: Date) => void;
};

function getWeek(day: Date) {
  const daysSinceMonday = (day.getDay() + DAYS_PER_WEEK - 1) % DAYS_PER_WEEK;
  return Array.from({ length: DAYS_PER_WEEK }, (_, index) => addDays(day, index - daysSinceMonday));
}

/** The selected day's week from Monday on, with a dot under the days that hold something. */
export function WeekStrip({ selectedDay, markedDates, onDayPress }: WeekStripProps) {
  const { primaryColor, text } = useThemeColor();
  const I18n = useTranslator();

  return (
    <View style={styles.week}>
      {getWeek(selectedDay).map((day) => {
        const key = getDayKey(day);
        const isSelected = key === getDayKey(selectedDay);
        const dotColor = markedDates[key]?.marked ? primaryColor.background : 'transparent';
        return (
          <TouchableOpacity
            key={key}
            accessibilityRole="button"
            accessibilityLabel={getFullDateText(day, I18n)}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onDayPress(day)}
            style={[styles.day, isSelected && { backgroundColor: primaryColor.background_light }]}
          >
            <Text fontSize={12}>{I18n.t(getShortName(day))}</Text>
            <Text fontSize={18} textColor={isSelected ? primaryColor.foreground : text}>
              {day.getDate()}
            </Text>
            <View style={[styles.dot, { backgroundColor: dotColor }]} />
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row', paddingHorizontal: 8, paddingBottom: 8 },
  day: { flex: 1, alignItems: 'center', paddingVertical: 6, borderRadius: 10 },
  dot: { width: 6, height: 6, borderRadius: 3, marginTop: 2 },
});
