import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { getReadableColor } from '../utils/colors';

type BadgeProps = {
  title?: string | number | null;
  color?: Color | null;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  txtStyle?: StyleProp<TextStyle>;
};

export function Badge({ title, color, numberOfLines = 1, style, txtStyle }: BadgeProps) {
  const Colors = useThemeColor();
  const { background, background_light } = color ?? Colors.primaryColor;
  const textColor = useMemo(
    () => getReadableColor(color?.foreground ?? Colors.text, background_light),
    [Colors, background_light, color],
  );
  const hasOwnWidth = StyleSheet.flatten(style)?.width != null;
  return (
    <View
      style={[
        styles.frame,
        hasOwnWidth && styles.narrow,
        { borderColor: background, backgroundColor: background_light },
        style,
      ]}
    >
      <Text
        fontSize={14}
        numberOfLines={numberOfLines}
        textColor={textColor}
        style={[styles.title, txtStyle]}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    // Wider for a longer title: a status that is cut can't be told from another.
    minWidth: 87,
    maxWidth: '100%',
    minHeight: 22,
    paddingHorizontal: 6,
    // A share of the room would, on a phone, be taken from the width that the title needs.
    margin: 2,
    borderRadius: 7,
    borderWidth: 2,
    justifyContent: 'center',
    alignItems: 'center',
  },
  narrow: { minWidth: 0 },
  title: { lineHeight: 18, textAlign: 'center' },
});
