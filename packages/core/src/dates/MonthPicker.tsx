import { Icon, Text, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getDay, getMonth } from '../translations/dateTexts';
import { useTranslator } from '../translations/useTranslator';
import { getMonthDays } from './getMonthDays';

// A week that begins on a Monday, for the names of the days.
const WEEK = Array.from({ length: 7 }, (_, index) => new Date(2024, 0, index + 1));

type MonthPickerProps = { date: Date; onChange: (date: Date) => void };

function useShownMonth(date: Date) {
  const [month, setMonth] = useState(() => new Date(date.getFullYear(), date.getMonth(), 1));
  const move = (months: number) =>
    setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));
  return { month, move };
}

/** The days of a month, to choose one. The time of the given date stays. */
export function MonthPicker({ date, onChange }: MonthPickerProps) {
  const { primaryColor, text } = useThemeColor();
  const I18n = useTranslator();
  const { month, move } = useShownMonth(date);
  const [year, monthIndex] = [month.getFullYear(), month.getMonth()];
  const isShown = date.getFullYear() === year && date.getMonth() === monthIndex;

  const choose = (day: number) => {
    const chosen = new Date(date);
    chosen.setFullYear(year, monthIndex, day);
    onChange(chosen);
  };

  return (
    <View style={styles.picker}>
      <View style={styles.header}>
        <Icon name="chevron-left" touchable onPress={() => move(-1)} style={styles.arrow} />
        <Text writingType="title" fontSize={16}>{`${getMonth(month, I18n)} ${year}`}</Text>
        <Icon name="chevron-right" touchable onPress={() => move(1)} style={styles.arrow} />
      </View>
      <View style={styles.days}>
        {WEEK.map((day) => (
          <Text key={day.getDate()} writingType="details" fontSize={12} style={styles.weekday}>
            {getDay(day, I18n)}
          </Text>
        ))}
        {getMonthDays(year, monthIndex).map((day, index) => {
          const isChosen = isShown && day === date.getDate();
          return (
            <TouchableOpacity
              key={index}
              disabled={day == null}
              accessibilityRole="button"
              accessibilityState={{ selected: isChosen }}
              onPress={() => day != null && choose(day)}
              style={styles.cell}
            >
              {day != null && (
                <View
                  style={[
                    styles.day,
                    isChosen && { backgroundColor: primaryColor.background_light },
                  ]}
                >
                  <Text textColor={isChosen ? primaryColor.foreground : text}>{day}</Text>
                </View>
              )}
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { width: '100%' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: 44, height: 44 },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  weekday: { width: `${100 / 7}%`, textAlign: 'center' },
  cell: { width: `${100 / 7}%`, height: 40, alignItems: 'center', justifyContent: 'center' },
  day: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
