/*
 * Draws a single figure large and without a background, as one pressable area that calls the
 * handler from its parent.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { checkNullString } from '../utils/texts';
import { TextUnit } from '../values/TextUnit';
import type { IndicatorItemProps } from './IndicatorItem';

/** A figure that stands alone, drawn large. */
export function SimpleIndicator({ icon, color, value, unit, title, onPress }: IndicatorItemProps) {
  // Decides the whole layout: with an icon, value and title stand beside it in a block 80% wide;
  // without one, they are centred, and so is the title's text.
  const hasIcon = !checkNullString(icon);

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      onPress={onPress}
      style={styles.row}
    >
      {hasIcon && <Icon name={`${icon}`} size={30} color={color.background} />}
      <View style={hasIcon ? styles.besideIcon : styles.centered}>
        <TextUnit value={value} unit={unit} color={color} />
        <Text numberOfLines={3} style={!hasIcon && styles.centeredText}>
          {title}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * The centred block may shrink, so a long title wraps within the row, up to its three lines.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    minHeight: 44,
  },
  besideIcon: { width: '80%', paddingLeft: 5, justifyContent: 'center' },
  centered: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  centeredText: { textAlign: 'center' },
});
