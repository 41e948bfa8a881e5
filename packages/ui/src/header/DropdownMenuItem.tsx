/*
 * Draws one row of a menu: an icon, or a component in its place, with an optional count over its
 * corner, and a text beside it. The caller hides or disables the row through flags. A disabled row
 * is still drawn, with another default icon colour, but ignores presses.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Icon } from '../elements/Icon';
import { Text } from '../elements/Text';
import { Badge } from '../feedback/Badge';
import { useThemeColor } from '../theme/useThemeColor';

type DropdownMenuItemProps = {
  placeholder?: string;
  icon?: string;
  /**
   * Wins over the disabled colour too, so the icon of a disabled row with its own color looks the
   * same as when enabled.
   */
  color?: string;
  /**
   * Replaces the icon, which leaves icon and color without effect; the count is still drawn over
   * it.
   */
  customComponent?: ReactNode;
  /**
   * Shown only above 0: 3 gives a badge with '3', while 0 or a negative number gives none.
   */
  indicator?: number;
  hideIf?: boolean;
  disableIf?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
};

export function DropdownMenuItem({
  placeholder,
  icon = 'paperclip',
  color,
  customComponent,
  indicator = 0,
  hideIf = false,
  disableIf = false,
  onPress,
}: DropdownMenuItemProps) {
  const colors = useThemeColor();
  const defaultColor = disableIf ? colors.secondaryColor : colors.secondaryColor_dark;

  // Stays below the hook call, since React needs the same hooks in each render and hideIf may
  // change between two of them.
  if (hideIf) {
    return null;
  }

  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      style={styles.row}
      disabled={disableIf}
      onPress={onPress}
    >
      <View style={styles.icon}>
        {customComponent ?? <Icon name={icon} size={15} color={color ?? defaultColor.background} />}
        {indicator > 0 && (
          <Badge
            title={`${indicator}`}
            color={{
              background: colors.primaryColor.background,
              background_light: colors.backgroundColor,
              foreground: colors.text,
            }}
            style={styles.badge}
            txtStyle={styles.badgeText}
          />
        )}
      </View>
      <Text fontSize={18} style={styles.text}>
        {placeholder}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginVertical: 5,
    padding: 5,
  },
  icon: { marginRight: 16 },
  badge: {
    position: 'absolute',
    top: -9,
    right: -12,
    width: 'auto',
    minWidth: 16,
    maxWidth: 40,
    height: 16,
    paddingHorizontal: 2,
    borderRadius: 8,
    borderWidth: 1,
    margin: 0,
    zIndex: 1,
  },
  badgeText: { fontSize: 10, lineHeight: 13 },
  text: { flexShrink: 1 },
});
