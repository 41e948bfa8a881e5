/*
 * Draws a chart's title, or nothing when there is no text, so callers can pass on an optional
 * title unchecked. The caller's style comes last and can override the centring.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../elements/Text';
import { checkNullString } from '../utils/texts';

type ChartTitleProps = { title?: string; align?: boolean; style?: StyleProp<TextStyle> };

export function ChartTitle({ title, align = false, style }: ChartTitleProps) {
  if (checkNullString(title)) {
    return null;
  }

  return (
    <Text writingType="important" style={[align && styles.centered, style]}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({ centered: { textAlign: 'center' } });
