/*
 * Shows the shortcuts configured on the server as a card of icons with names, each opening a
 * screen. They stand either in one line that scrolls sideways or in rows that wrap. The width of a
 * shortcut is worked out from the window and the font scale, so that a whole number fits a row, or
 * a whole number and a half in the scrolled line. Without shortcuts there is no card.
 */
import { Card, Icon, Text } from '@yav/ui';
import { memo } from 'react';
import {
  Pressable,
  type ScaledSize,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { uncheckedScreen } from '../screens/ScreenParams';
import { useNavigation } from '../screens/useNavigation';
import { useSelector } from '../store/useSelector';

/**
 * One entry of the server's mobile settings. The screen name is only known at run time, which is
 * why it goes through uncheckedScreen before navigating.
 */
type MobileShortcut = {
  shortcutId: number | string;
  /** The key of the screen that it opens. */
  mobileScreenName: string;
  iconName: string;
  name: string;
};

const NARROW_WINDOW = 500;
/**
 * Shared by the card's style and getShortcutWidth: were the two to differ, the shortcuts would no
 * longer fill a row exactly.
 */
const CARD_PADDING = 16;

/**
 * In a window 400 wide at font scale 1, three fit a row. The card leaves 0.9 * 400 - 32 = 328, so
 * a shortcut is 328 / 3 = 109.3 wide in rows and 328 / 3.5 = 93.7 in the scrolled line.
 */
function getShortcutWidth({ width, fontScale }: ScaledSize, horizontal: boolean) {
  // Larger fonts mean fewer shortcuts: scale 1.5 turns 3 into 2, and scale 2 turns 3 into 1. The
  // inner maximum keeps small fonts from adding any, and the outer one prevents a count of 0,
  // which would divide by zero in rows.
  const perRow = Math.max(1, Math.floor((width < NARROW_WINDOW ? 3 : 6) / Math.max(1, fontScale)));
  // Half a shortcut at the edge tells that the line can be scrolled.
  return (0.9 * width - 2 * CARD_PADDING) / (horizontal ? perRow + 0.5 : perRow);
}

/**
 * Memoized, so a new render of the card leaves a shortcut alone as long as its record and width
 * are the same.
 */
const Shortcut = memo(({ shortcut, width }: { shortcut: MobileShortcut; width: number }) => {
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.navigate(uncheckedScreen(shortcut.mobileScreenName))}
      style={({ pressed }) => [styles.shortcut, { width }, pressed && styles.pressed]}
    >
      <Icon name={shortcut.iconName} size={35} />
      <Text fontSize={14} numberOfLines={2} style={styles.name}>
        {shortcut.name}
      </Text>
    </Pressable>
  );
});

type ShortcutsCardProps = { style?: StyleProp<ViewStyle>; horizontal?: boolean };

/** The screens that the server's settings put within reach of the profile. */
export function ShortcutsCard({ style, horizontal = true }: ShortcutsCardProps) {
  const window = useWindowDimensions();
  const shortcuts = useSelector<MobileShortcut[] | undefined>(
    (state) => state.appConfig.mobileSettings?.mobileShortcutList,
  );
  // The settings come from the server, so the list is checked at run time despite its type. The
  // return stands after the hooks, which must run in the same order at every render.
  if (!Array.isArray(shortcuts) || shortcuts.length === 0) return null;

  const width = getShortcutWidth(window, horizontal);
  const items = shortcuts.map((shortcut) => (
    <Shortcut key={shortcut.shortcutId} shortcut={shortcut} width={width} />
  ));
  return (
    <Card style={[styles.container, style]}>
      {horizontal ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {items}
        </ScrollView>
      ) : (
        <View style={styles.rows}>{items}</View>
      )}
    </Card>
  );
}

/**
 * The container's 90% is the 0.9 in getShortcutWidth; change them together.
 */
const styles = StyleSheet.create({
  container: {
    width: '90%',
    alignSelf: 'center',
    paddingLeft: CARD_PADDING,
    paddingRight: CARD_PADDING,
  },
  rows: { flexDirection: 'row', flexWrap: 'wrap' },
  shortcut: { alignItems: 'center', paddingVertical: 4, paddingHorizontal: 4 },
  name: { marginTop: 4, textAlign: 'center' },
  pressed: { opacity: 0.6 },
});
