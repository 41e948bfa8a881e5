import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';

type SelectionRowProps = {
  text: string;
  color?: Color | null;
  /** Not given: the row has no check square. */
  isChosen?: boolean;
  readonly: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export const SelectionRow = ({
  text,
  color,
  isChosen,
  readonly,
  onPress,
  style,
}: SelectionRowProps) => {
  const colors = useThemeColor();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityState={{ selected: isChosen, disabled: readonly }}
      disabled={readonly}
      onPress={onPress}
      style={[styles.row, style]}
    >
      {isChosen == null ? null : (
        <Icon
          name={isChosen ? 'check-square-fill' : 'square'}
          color={
            readonly
              ? colors.secondaryColor.background_light
              : colors.secondaryColor_dark.background
          }
          style={styles.square}
        />
      )}
      <Text numberOfLines={1} fontSize={16} style={styles.text}>
        {text}
      </Text>
      {color ? <View style={[styles.colorTab, { backgroundColor: color.background }]} /> : null}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  square: { marginLeft: 10 },
  text: { flex: 1, marginHorizontal: 10 },
  colorTab: { width: 7, height: 32, borderTopLeftRadius: 7, borderBottomLeftRadius: 7 },
});
