/*
 * Draws a pressable header icon with an optional badge for a count. A customComponent replaces the
 * icon but stays inside the touchable, so press, disabling and badge work the same for it.
 */
import { Badge, Icon, useThemeColor } from '@yav/ui';
import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

type HeaderOptionMenuItemProps = {
  icon?: string;
  /**
   * Wins over the neutral colours, so an icon with its own colour keeps it when disabled.
   */
  color?: string;
  /**
   * The badge appears above 0 and is left out at 0.
   */
  indicator?: number;
  hideIf?: boolean;
  disableIf?: boolean;
  onPress?: () => void;
  customComponent?: ReactElement;
  /**
   * Not drawn; screen readers read it out, or the icon's name when it is missing.
   */
  title?: string;
};

/** One icon of a screen's header. */
export function HeaderOptionMenuItem({
  icon = '',
  color,
  indicator = 0,
  hideIf = false,
  disableIf = false,
  onPress,
  customComponent,
  title,
}: HeaderOptionMenuItemProps) {
  const { backgroundColor, primaryColor, secondaryColor, secondaryColor_dark, text } =
    useThemeColor();
  // Comes after useThemeColor, since React needs the same hooks in each render.
  if (hideIf) return null;

  const neutral = disableIf ? secondaryColor : secondaryColor_dark;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title ?? icon}
      accessibilityState={{ disabled: disableIf }}
      activeOpacity={0.7}
      disabled={disableIf}
      onPress={onPress}
      style={styles.item}
    >
      {customComponent ?? <Icon name={icon} size={22} color={color ?? neutral.background} />}
      {indicator > 0 && (
        <Badge
          title={indicator}
          color={{
            background: primaryColor.background,
            background_light: backgroundColor,
            foreground: text,
          }}
          style={styles.badge}
          txtStyle={styles.figure}
        />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  item: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 4,
    right: 2,
    // Grows with the figure: three digits must stay readable.
    width: 'auto',
    minWidth: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    margin: 0,
    paddingHorizontal: 2,
  },
  figure: { fontSize: 10, lineHeight: 13 },
});
