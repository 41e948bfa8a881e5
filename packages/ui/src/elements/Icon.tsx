/*
 * Draws a named icon through `BootstrapIcon`, in a plain view or, when `touchable`, in a button.
 * Without `touchable`, `onPress` has no effect. Only the button falls back to a label made from
 * the icon's name; a plain icon has just the label its caller gives.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLabels } from '../config/labels';
import { useThemeColor } from '../theme/useThemeColor';
import { getTouchSlop } from '../utils/commonStyles';
import { BootstrapIcon } from './BootstrapIcon';

export type IconProps = {
  name: string;
  size?: number;
  color?: string | null;
  touchable?: boolean;
  onPress?: () => void;
  visible?: boolean | null;
  isFontAwesome4?: boolean;
  isFontAwesome5?: boolean;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function Icon({
  name,
  size = 18,
  color,
  touchable = false,
  onPress,
  visible = true,
  isFontAwesome4 = false,
  isFontAwesome5 = false,
  accessibilityLabel,
  testID,
  style,
}: IconProps) {
  const Colors = useThemeColor();
  const { getIconLabel } = useLabels();

  // Stands after the hooks, since React needs them to run in the same order on each render. null
  // hides the icon as well, while a missing `visible` shows it.
  if (!visible) {
    return null;
  }

  // Only a default for icons with one of the two Font Awesome flags: a `color` from the caller
  // wins. With neither, the choice is left to `BootstrapIcon`.
  const fontColor =
    isFontAwesome4 || isFontAwesome5 ? Colors.secondaryColor_dark.background : undefined;
  const drawing = <BootstrapIcon name={name} size={size} color={color ?? fontColor} />;

  if (!touchable) {
    return (
      <View testID={testID} accessibilityLabel={accessibilityLabel} style={[styles.area, style]}>
        {drawing}
      </View>
    );
  }
  // The touch area reaches beyond the drawing by an amount that depends on `size`.
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? getIconLabel(name)}
      hitSlop={getTouchSlop(size)}
      onPress={onPress}
      style={({ pressed }) => [styles.area, style, pressed && styles.pressed]}
    >
      {drawing}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center' },
  pressed: { opacity: 0.6 },
});
