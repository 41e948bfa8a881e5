/*
 * Draws a square or round icon button with an optional subtitle below it and a warning badge at
 * its edge. Two things block a press, the caller's `disabled` and a compatibility warning, but
 * they look different. A disabled button fades, while one with a warning keeps its colors and
 * shows the badge.
 */
import { Icon, InfoBubble, Text, useThemeColor } from '@yav/ui';
import {
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { getCompatibilityWarning } from '../menus/getCompatibilityWarning';
import type { ModuleCompatibility } from '../modules/Module';
import { useTranslator } from '../translations/useTranslator';
import { getShadow } from './getShadow';

type MenuIconButtonProps = {
  icon?: string;
  onPress: () => void;
  /** Its background while it is enabled. */
  color?: string;
  /**
   * The falsy values let a caller pass a chain of `&&` conditions as it is; an empty text draws no
   * line either.
   */
  subtitle?: string | false | null;
  rounded?: boolean;
  disabled?: boolean;
  /**
   * Tells only a screen reader that the button is selected; for the eye, the caller has to pass a
   * `color`.
   */
  isActive?: boolean;
  compatibility?: ModuleCompatibility;
  accessibilityLabel?: string;
  /**
   * Applied last, so it overrides the size and colors set here, as the rail does with its height
   * of 60.
   */
  style?: StyleProp<ViewStyle>;
};

export function MenuIconButton({
  icon,
  onPress,
  color,
  subtitle,
  rounded = false,
  disabled = false,
  isActive = false,
  compatibility,
  accessibilityLabel,
  style,
}: MenuIconButtonProps) {
  const Colors = useThemeColor();
  const I18n = useTranslator();
  const { width } = useWindowDimensions();
  const warning = getCompatibilityWarning(compatibility, I18n, 'detailed');
  // Decides about presses and the accessibility state only. The colors below ask `disabled` alone,
  // so an incompatible module stays recognizable next to its badge.
  const isDisabled = disabled || warning != null;
  const { secondaryColor, secondaryColor_dark, backgroundColor } = Colors;

  // The badge stands beside the touchable, not inside it, so its popup isn't part of the button
  // that the warning disables.
  return (
    <View style={styles.container}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ disabled: isDisabled, selected: isActive }}
        disabled={isDisabled}
        onPress={onPress}
        style={[
          styles.button,
          rounded && styles.rounded,
          {
            backgroundColor: disabled
              ? secondaryColor.background_light
              : (color ?? backgroundColor),
          },
          getShadow(secondaryColor.background, 1),
          style,
        ]}
      >
        {icon != null && (
          <Icon
            name={icon}
            size={32}
            color={disabled ? secondaryColor.background : secondaryColor_dark.background}
          />
        )}
      </TouchableOpacity>
      {warning != null && (
        <InfoBubble
          iconName="exclamation-triangle-fill"
          badgeColor={Colors.errorColor}
          indication={warning}
          usePopup
          style={styles.warning}
          textIndicationStyle={{ width: width * 0.6 }}
        />
      )}
      {subtitle ? (
        <Text fontSize={10} numberOfLines={1} style={styles.subtitle}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Also the width of container and subtitle. Half of it, 27, as the radius makes the 54 by 54
 * button a circle.
 */
const SIZE = 54;

const styles = StyleSheet.create({
  container: { width: SIZE },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rounded: { borderRadius: SIZE / 2 },
  warning: { position: 'absolute', right: -10, top: 40 },
  subtitle: { width: SIZE, textAlign: 'center' },
});
