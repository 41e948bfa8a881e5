/*
 * Draws one row of a menu: a bar that marks the active entry, an icon, the title and a sign at the
 * right end. The row serves plain entries as well as those that open a list, and holds no state of
 * its own: the caller says whether the list is open. A compatibility warning disables the row,
 * takes the place of the arrow and is spelled out on a card below.
 */
import { Icon, Text, useThemeColor, WarningCard } from '@yav/ui';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { getCompatibilityWarning } from '../menus/getCompatibilityWarning';
import type { ModuleCompatibility } from '../modules/Module';
import { useTranslator } from '../translations/useTranslator';

type MenuItemEntryProps = {
  icon?: string;
  title?: string;
  compatibility?: ModuleCompatibility;
  /**
   * Isn't called while the entry is disabled or has a warning, so an incompatible list can't be
   * opened or closed by its row.
   */
  onPress?: () => void;
  isActive?: boolean;
  disabled?: boolean;
  /** The entry opens and closes a list of sub-entries; `dropdown` tells whether it is open. */
  isDropdown?: boolean;
  /**
   * Counts for the arrow and the expanded state only together with `isDropdown`, but hides the
   * active bar even without it.
   */
  dropdown?: boolean;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
};

export function MenuItemEntry({
  icon,
  title,
  compatibility,
  onPress,
  isActive = false,
  disabled = false,
  isDropdown = false,
  dropdown = false,
  iconSize = 24,
  style,
}: MenuItemEntryProps) {
  const Colors = useThemeColor();
  const I18n = useTranslator();
  const warning = getCompatibilityWarning(compatibility, I18n, 'short');
  const isDisabled = disabled || warning != null;
  // An open list gives up the bar: active and open yields false, active and closed yields true. A
  // screen reader still hears the entry as selected in both cases.
  const isMarked = isActive && !dropdown;
  // Left undefined for a usable entry, so that `??` below falls back to the normal color of icon
  // and text.
  const fadedColor = isDisabled ? Colors.secondaryColor.background_light : undefined;

  // The bar is drawn for unmarked entries too, in the background's color; leaving it out would
  // shift icon and title by its width of 7.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityState={{
        disabled: isDisabled,
        selected: isActive,
        expanded: isDropdown ? dropdown : undefined,
      }}
      disabled={isDisabled}
      onPress={onPress}
    >
      <View style={[styles.row, style]}>
        <View
          style={[
            styles.activeBar,
            { backgroundColor: isMarked ? Colors.primaryColor.background : Colors.backgroundColor },
          ]}
        />
        {icon != null && (
          <Icon
            name={icon}
            size={iconSize}
            color={fadedColor ?? Colors.secondaryColor_dark.background}
            style={styles.icon}
          />
        )}
        <Text
          writingType="important"
          fontSize={16}
          textColor={fadedColor ?? Colors.text}
          style={styles.title}
        >
          {title}
        </Text>
        {isDropdown && warning == null && (
          <Icon
            name={dropdown ? 'chevron-up' : 'chevron-down'}
            color={Colors.secondaryColor_dark.background}
            style={styles.sideIcon}
          />
        )}
        {warning != null && (
          <Icon
            name="exclamation-triangle-fill"
            color={Colors.errorColor.background}
            style={styles.sideIcon}
          />
        )}
      </View>
      {warning != null && <WarningCard errorMessage={warning} style={styles.warning} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 8 },
  activeBar: { width: 7, height: 32, borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  icon: { marginLeft: 12, marginRight: 6 },
  title: { flex: 1, minWidth: 0, marginHorizontal: 12 },
  sideIcon: { marginLeft: 4, marginRight: 12 },
  warning: { width: '95%', marginHorizontal: 7 },
});
