/*
 * Draws a small dot over the top right corner of its parent, or nothing unless show is set.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';

type IndicatorProps = {
  show?: boolean;
  size?: number;
  color?: Color | null;
  style?: StyleProp<ViewStyle>;
};

export function Indicator({ show = false, size = 10, color, style }: IndicatorProps) {
  const { primaryColor } = useThemeColor();
  // The darker or lighter look comes from one colour: background for the border, background_light
  // for the filling. A null colour falls back to the primary one.
  const { background, background_light } = color ?? primaryColor;

  if (!show) {
    return null;
  }

  return (
    <View
      testID="indicator"
      pointerEvents="none"
      style={[
        styles.dot,
        {
          width: size,
          height: size,
          borderRadius: size,
          borderColor: background,
          backgroundColor: background_light,
        },
        style,
      ]}
    />
  );
}

/**
 * Absolute, so the dot shifts no neighbour; the caller's style comes later and can move it.
 */
const styles = StyleSheet.create({
  dot: { position: 'absolute', top: 2, right: 2, borderWidth: 1, zIndex: 1 },
});
