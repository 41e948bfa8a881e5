/*
 * Draws an optional icon followed by a title, a value or both, leaving out a text that is blank.
 * Both texts share one font size and line limit. Together they sit in an inner row that can wrap;
 * a single text goes straight into the outer row.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { BootstrapIcon } from '../elements/BootstrapIcon';
import { Text } from '../elements/Text';
import { getLineLimit } from '../utils/textScale';
import { checkNullString } from '../utils/texts';

type LabelTextProps = {
  title?: string | number | null;
  value?: string | number | null;
  iconName?: string | null;
  size?: number;
  color?: string | null;
  textSize?: number;
  /**
   * Merely sets the default of numberOfLines. An explicit numberOfLines wins, even null, which
   * lifts the limit.
   */
  onlyOneLine?: boolean;
  /** Of each text; as many as it takes if absent. */
  numberOfLines?: number | null;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Converts to a string first, so the number 0 is judged as '0' and shown, where a truthiness test
 * would drop it.
 */
const hasText = (value: unknown) => value != null && !checkNullString(String(value));

export function LabelText({
  title,
  value,
  iconName,
  size = 12,
  color,
  textSize = 14,
  onlyOneLine = false,
  numberOfLines = onlyOneLine ? 1 : null,
  style,
  iconStyle,
  textStyle,
}: LabelTextProps) {
  // A boolean, as React draws nothing for false. Writing title && … with a title of 0 would leave
  // a bare 0 outside a Text, which React Native rejects.
  const hasTitle = hasText(title);
  const hasValue = hasText(value);
  // A value without a title also gets the filled style, so it takes the whole width left by the
  // icon.
  const isPair = hasTitle && hasValue;
  const shared = {
    fontSize: textSize,
    numberOfLines: numberOfLines == null ? undefined : getLineLimit(numberOfLines),
  };
  const texts = (
    <>
      {hasTitle && (
        <Text {...shared} style={[styles.title, textStyle]}>
          {title}
        </Text>
      )}
      {hasValue && (
        <Text
          {...shared}
          writingType="important"
          style={[styles.value, !isPair && styles.filled, textStyle]}
        >
          {value}
        </Text>
      )}
    </>
  );
  return (
    <View style={[styles.row, style]}>
      {iconName != null && iconName !== '' && (
        <BootstrapIcon name={iconName} size={size} color={color} style={[styles.icon, iconStyle]} />
      )}
      {isPair ? <View style={styles.pair}>{texts}</View> : texts}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 5 },
  // A value that doesn't fit beside its title goes below it.
  pair: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  filled: { flex: 1 },
  // In a browser a word longer than the line would run out of it.
  title: { flexShrink: 1, maxWidth: '100%', paddingRight: 5 },
  value: { flexShrink: 1, maxWidth: '100%' },
});
