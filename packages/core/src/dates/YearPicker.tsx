import { Text, useThemeColor } from '@yav/ui';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

/** As many as fill the place of a month. */
export const YEARS_SHOWN = 20;

type YearPickerProps = { firstYear: number; chosenYear: number; onChange: (year: number) => void };

export function YearPicker({ firstYear, chosenYear, onChange }: YearPickerProps) {
  const { primaryColor, text } = useThemeColor();

  return (
    <View style={styles.years}>
      {Array.from({ length: YEARS_SHOWN }, (_, index) => firstYear + index).map((year) => {
        const isChosen = year === chosenYear;
        return (
          <TouchableOpacity
            key={year}
            accessibilityRole="button"
            accessibilityState={{ selected: isChosen }}
            onPress={() => onChange(year)}
            style={[styles.year, isChosen && { backgroundColor: primaryColor.background_light }]}
          >
            <Text textColor={isChosen ? primaryColor.foreground : text}>{year}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  years: { flexDirection: 'row', flexWrap: 'wrap' },
  year: {
    width: '25%',
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
