/*
 * Draws one tab: its title, an optional badge with a count, and a border that marks the active
 * tab. The tab holds no state; the parent says which one is active and sets the width of the
 * border through `style`.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Text } from '../elements/Text';
import { Badge } from '../feedback/Badge';
import { useThemeColor } from '../theme/useThemeColor';

export const BADGE_SIZE = 27;

/**
 * A missing count gives an empty badge instead of the word "undefined", while 0 is shown as "0".
 */
function IndicatorBadge({ count }: { count?: number }) {
  const { primaryColor } = useThemeColor();

  return (
    <View style={styles.badgeBox}>
      <Badge
        title={`${count ?? ''}`}
        color={primaryColor}
        style={styles.badge}
        txtStyle={styles.badgeText}
      />
    </View>
  );
}

type TabProps = {
  title: string;
  onPress: () => void;
  isActive?: boolean;
  disabled?: boolean;
  count?: number;
  showBadge?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Tab({
  title,
  onPress,
  isActive = false,
  disabled = false,
  count,
  showBadge = false,
  style,
}: TabProps) {
  // An active tab is disabled as well, so pressing it again doesn't call `onPress`. An inactive
  // one has its border in the background colour, which hides it but keeps its room, so the title
  // doesn't shift.
  const colors = useThemeColor();

  return (
    <TouchableOpacity
      accessibilityRole="tab"
      accessibilityState={{ selected: isActive, disabled }}
      disabled={disabled || isActive}
      onPress={onPress}
      style={[
        styles.tab,
        {
          backgroundColor: colors.backgroundColor,
          borderColor: isActive ? colors.primaryColor.background : colors.backgroundColor,
        },
        style,
      ]}
    >
      <Text numberOfLines={1} fontSize={16} style={styles.title}>
        {title}
      </Text>
      {showBadge && <IndicatorBadge count={count} />}
    </TouchableOpacity>
  );
}

/**
 * A long title shrinks before the badge does. The badge is 27 wide for a short count and grows
 * with a longer one; its box is at least 37 wide and aligns it to the end, which leaves a gap of
 * 10 after the title.
 */
const styles = StyleSheet.create({
  tab: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  badgeBox: { height: BADGE_SIZE, minWidth: BADGE_SIZE + 10, alignItems: 'flex-end' },
  badge: {
    width: 'auto',
    minWidth: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: 14,
    margin: 0,
    paddingHorizontal: 4,
  },
  badgeText: { fontWeight: 'bold' },
});
