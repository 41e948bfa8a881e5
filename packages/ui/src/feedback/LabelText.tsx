import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { checkNullString } from '../utils/checkNullString';

export type LabelTextProps = {
  title?: string | number | null;
  value?: string | number | null;
  iconName?: string | null;
  size?: number;
  color?: string;
  textSize?: number;
  onlyOneLine?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const hasText = (value: unknown) => value != null && !checkNullString(String(value));

export function LabelText({
  title,
  value,
  iconName,
  size = 12,
  color,
  textSize = 14,
  onlyOneLine = false,
  style,
  iconStyle,
  textStyle,
}: LabelTextProps) {
  const numberOfLines = onlyOneLine ? 1 : undefined;
  return (
    <View style={[styles.row, style]}>
      {iconName != null && iconName !== '' && (
        <Icon name={iconName} size={size} color={color} style={[styles.icon, iconStyle]} />
      )}
      <View style={[styles.texts, hasText(value) && styles.filled]}>
        {hasText(title) && (
          <Text fontSize={textSize} numberOfLines={numberOfLines} style={[styles.title, textStyle]}>
            {title}
          </Text>
        )}
        {hasText(value) && (
          <Text
            writingType="important"
            fontSize={textSize}
            numberOfLines={numberOfLines}
            style={[styles.value, textStyle]}
          >
            {value}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 5 },
  // A value that doesn't fit beside its title goes below it.
  texts: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  filled: { flex: 1 },
  // In a browser a word longer than the line would run out of it.
  title: { flexShrink: 1, maxWidth: '100%', paddingRight: 5 },
  value: { flexShrink: 1, maxWidth: '100%' },
});
