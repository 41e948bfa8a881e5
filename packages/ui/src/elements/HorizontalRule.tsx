/*
 * Draws a thin horizontal line in the theme's secondary colour, as the bottom border of an empty
 * view; the caller's `style` comes last and can change it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';

export function HorizontalRule({ style }: { style?: StyleProp<ViewStyle> }) {
  const Colors = useThemeColor();
  return (
    <View style={[styles.line, { borderBottomColor: Colors.secondaryColor.background }, style]} />
  );
}

const styles = StyleSheet.create({ line: { borderBottomWidth: 1 } });
