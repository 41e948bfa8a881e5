/*
 * Writes a value and its unit in one heavy text, after the title and a colon if the title isn't
 * blank. A missing value or unit becomes an empty string while the spaces around it stay.
 * `defaultColor` wins over `color`, and without either the theme's primary colour is used.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { checkNullString } from '../utils/texts';

type TextUnitProps = {
  value?: number | string | null;
  unit?: string | null;
  title?: string;
  color?: Color | null;
  /** The theme's text colour in place of `color`. */
  defaultColor?: boolean;
  fontSize?: number;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

export const TextUnit = ({
  value,
  unit,
  title,
  color,
  defaultColor = false,
  fontSize = 22,
  numberOfLines,
  style,
}: TextUnitProps) => {
  const colors = useThemeColor();

  return (
    <Text
      fontSize={fontSize}
      numberOfLines={numberOfLines}
      textColor={defaultColor ? colors.text : (color ?? colors.primaryColor).background}
      style={[styles.text, style]}
    >
      {`${checkNullString(title) ? '' : `${title} : `} ${value ?? ''} ${unit ?? ''}`}
    </Text>
  );
};

const styles = StyleSheet.create({ text: { fontWeight: '900' } });
