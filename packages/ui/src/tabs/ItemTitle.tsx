/*
 * Draws a centred title on a single line, or nothing at all when there is no text, so that an item
 * without a title keeps no empty line.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../elements/Text';
import { checkNullString } from '../utils/texts';

type ItemTitleProps = { title?: string; fontSize?: number; style?: StyleProp<TextStyle> };

export function ItemTitle({ title, fontSize = 12, style }: ItemTitleProps) {
  if (checkNullString(title)) {
    return null;
  }

  return (
    <Text numberOfLines={1} fontSize={fontSize} style={[styles.title, style]}>
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
