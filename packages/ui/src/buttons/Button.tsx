/*
 * Draws a bordered button with an icon, a title or both, and picks its colours from the theme. One
 * colour object feeds the background, border, icon and title, so they change together when the
 * button is disabled or neutral. The caller's style is applied last and also decides whether the
 * button may grow in height.
 */
import { useMemo } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { useLabels } from '../config/labels';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import type { Color } from '../theme/Color';
import { getNeutralColor } from '../theme/getNeutralColor';
import { useThemeColor } from '../theme/useThemeColor';
import { getCommonStyles } from '../utils/commonStyles';

export type ButtonProps = {
  title?: string | null;
  /**
   * The icon also names the button for screen readers when there is neither an accessibilityLabel
   * nor a title.
   */
  iconName?: string | null;
  iconSize?: number;
  color?: Color | null;
  isNeutralBackground?: boolean;
  /** null: as wide as the content. */
  width?: DimensionValue | null;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * With this callback a disabled button still takes presses, for example to explain why it is
   * disabled, while it is announced as disabled all the same. Without it, touches are switched
   * off.
   */
  onDisabledPress?: () => void;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  styleIcon?: StyleProp<ViewStyle>;
  styleTxt?: StyleProp<TextStyle>;
};

/**
 * Leaving width out gives 90 %, while null switches the width off.
 */
export const Button = ({
  title,
  iconName,
  iconSize = 25,
  color,
  isNeutralBackground = false,
  width = '90%',
  disabled = false,
  onPress,
  onDisabledPress,
  accessibilityLabel,
  style,
  styleIcon,
  styleTxt,
}: ButtonProps) => {
  const colors = useThemeColor();
  const { getIconLabel } = useLabels();

  // Disabled comes first: it overrides both the caller's colour and the neutral background.
  // Otherwise a missing colour falls back to the primary one, and only then is it made neutral.
  const buttonColor = useMemo(() => {
    if (disabled) return colors.secondaryColor;
    const chosen = color ?? colors.primaryColor;
    return isNeutralBackground ? getNeutralColor(chosen, colors) : chosen;
  }, [color, colors, disabled, isNeutralBackground]);

  // Enlarged letters may need two lines, for which only a height of the caller's own leaves no room.
  const grows = StyleSheet.flatten(style)?.height === undefined;
  // Later entries win, so growing has to follow the common button style to replace a height set
  // there. A style with a height of its own, such as the one CircleButton passes, leaves growing
  // out.
  const boxStyle = useMemo(
    () => [
      getCommonStyles(colors).button,
      styles.button,
      grows && styles.growing,
      {
        width: width ?? undefined,
        backgroundColor: buttonColor.background_light,
        borderColor: buttonColor.background,
      },
    ],
    [buttonColor, colors, grows, width],
  );

  // An empty title counts as none. This return has to stay below the hooks, which React needs to
  // run in the same order on each render.
  if (!title && !iconName) return null;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? (title || getIconLabel(iconName ?? ''))}
      accessibilityState={{ disabled }}
      activeOpacity={0.9}
      disabled={disabled && onDisabledPress == null}
      onPress={disabled ? onDisabledPress : onPress}
      style={[boxStyle, style]}
    >
      {iconName ? (
        <Icon
          name={iconName}
          size={iconSize}
          color={buttonColor.foreground}
          style={[styles.icon, styleIcon]}
        />
      ) : null}
      {title ? (
        <Text
          fontSize={17}
          numberOfLines={2}
          textColor={buttonColor.foreground}
          style={[styles.title, styleTxt]}
        >
          {title}
        </Text>
      ) : null}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginVertical: 4, paddingHorizontal: 4 },
  growing: { height: 'auto', minHeight: 50 },
  icon: { marginHorizontal: 4 },
  title: { flexShrink: 1, marginHorizontal: 4, fontWeight: 'bold', textAlign: 'center' },
});
