import { Icon, Text, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getDay, getFullDateText, getMonth } from '../translations/dateTexts';
import { useTranslator } from '../translations/useTranslator';
import { getMonthDays } from './getMonthDays';
import { YEARS_SHOWN, YearPicker } from './YearPicker';

// A week that begins on a Monday, for the names of the days.
const WEEK = Array.from({ length: 7 }, (_, index) => new Date(2024, 0, index + 1));

type MonthPickerProps = { date: Date; onChange: (date: Date) => void };

// The years to come are asked for less often than those gone by.
const YEARS_BEFORE = 14;

/** The month on show and, while one is being chosen, the first of the years on offer. */
function useShownMonth(date: Date) {
  const [month, setMonth] = useState(() => new Date(date.getFullYear(), date.getMonth(), 1));
  const [firstYear, setFirstYear] = useState<number | null>(null);
  const year = month.getFullYear();

  return {
    month,
    firstYear,
    move: (steps: number) => {
      if (firstYear == null) setMonth(new Date(year, month.getMonth() + steps, 1));
      else setFirstYear(firstYear + steps * YEARS_SHOWN);
    },
    toggleYears: () => setFirstYear(firstYear == null ? year - YEARS_BEFORE : null),
    chooseYear: (newYear: number) => {
      setMonth(new Date(newYear, month.getMonth(), 1));
      setFirstYear(null);
    },
  };
}

type MonthDaysProps = MonthPickerProps & { month: Date };

function MonthDays({ month, date, onChange }: MonthDaysProps) {
  const { primaryColor, text } = useThemeColor();
  const I18n = useTranslator();
  const [year, monthIndex] = [month.getFullYear(), month.getMonth()];
  const isShown = date.getFullYear() === year && date.getMonth() === monthIndex;

  const choose = (day: number) => {
    const chosen = new Date(date);
    chosen.setFullYear(year, monthIndex, day);
    onChange(chosen);
  };

  return (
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
            accessibilityLabel={
              day == null ? undefined : getFullDateText(new Date(year, monthIndex, day), I18n)
            }
            accessibilityRole="button"
            accessibilityState={{ selected: isChosen }}
            onPress={() => day != null && choose(day)}
            style={styles.cell}
          >
            {day != null && (
              <View
                style={[styles.day, isChosen && { backgroundColor: primaryColor.background_light }]}
              >
                <Text textColor={isChosen ? primaryColor.foreground : text}>{day}</Text>
              </View>
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/** The days of a month, to choose one. The time of the given date stays. */
export function MonthPicker({ date, onChange }: MonthPickerProps) {
  const I18n = useTranslator();
  const { month, firstYear, move, toggleYears, chooseYear } = useShownMonth(date);
  const isChoosingYear = firstYear != null;
  const arrow = (name: string, labelKey: 'Base_Previous' | 'Base_Next', steps: number) => (
    <Icon
      name={name}
      touchable
      accessibilityLabel={I18n.t(labelKey)}
      onPress={() => move(steps)}
      style={styles.arrow}
    />
  );

  return (
    <View style={styles.picker}>
      <View style={styles.header}>
        {arrow('chevron-left', 'Base_Previous', -1)}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityHint={I18n.t('Base_ChooseYear')}
          accessibilityState={{ expanded: isChoosingYear }}
          onPress={toggleYears}
          style={styles.title}
        >
          <Text writingType="title" fontSize={16}>
            {`${getMonth(month, I18n)} ${month.getFullYear()}`}
          </Text>
          <Icon name={isChoosingYear ? 'chevron-up' : 'chevron-down'} size={12} />
        </TouchableOpacity>
        {arrow('chevron-right', 'Base_Next', 1)}
      </View>
      {isChoosingYear ? (
        <YearPicker firstYear={firstYear} chosenYear={month.getFullYear()} onChange={chooseYear} />
      ) : (
        <MonthDays month={month} date={date} onChange={onChange} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { width: '100%' },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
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
