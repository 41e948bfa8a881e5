/*
 * Draws a short vertical line in the theme's dark secondary colour. The colour is set at render
 * time because it follows the theme, and the caller's `style` comes last, so it can change both
 * size and colour.
 */
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';

export function DottedLine({ style }: { style?: StyleProp<ViewStyle> }) {
  const Colors = useThemeColor();
  return (
    <View style={[styles.line, { borderColor: Colors.secondaryColor_dark.background }, style]} />
  );
}

const styles = StyleSheet.create({
  line: {
    width: 2,
    height: 35,
    borderLeftWidth: 2,
    // iOS draws a dotted border only all around a view.
    borderStyle: Platform.OS === 'ios' ? 'solid' : 'dotted',
  },
});
