/*
 * Draws a horizontal bar split into coloured parts, each as wide as its share of `total`. With a
 * total of 200, a value of 25 takes 12.5% of the width; a total of 0 gives every part no width
 * instead of dividing by zero. The parts aren't scaled to fill the bar.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';

type DistributionBarPart = { value: number; color: Color | null };

type DistributionBarProps = {
  distribution: DistributionBarPart[];
  total?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
};

export function DistributionBar({
  distribution,
  total = 100,
  height = 30,
  style,
}: DistributionBarProps) {
  const colors = useThemeColor();
  // A single part is first and last at once and gets all four corners rounded.
  const last = distribution.length - 1;

  return (
    <View style={[styles.bar, { height, borderColor: colors.secondaryColor.background }, style]}>
      {distribution.map(({ value, color }, index) => (
        <View
          key={index}
          testID="distributionBarPart"
          style={[
            {
              width: `${total === 0 ? 0 : (value / total) * 100}%`,
              height: height - 2,
              backgroundColor: (color ?? colors.primaryColor).background,
            },
            index === 0 && styles.first,
            index === last && styles.last,
          ]}
        />
      ))}
    </View>
  );
}

/**
 * The parts' radius is the bar's 7 less its border of 1.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', width: '100%', borderWidth: 1, borderRadius: 7 },
  first: { borderTopLeftRadius: 6, borderBottomLeftRadius: 6 },
  last: { borderTopRightRadius: 6, borderBottomRightRadius: 6 },
});
