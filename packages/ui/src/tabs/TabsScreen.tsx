/*
 * Shows the view of one tab with a scrollable bar of tabs above or below it. The screen owns the
 * active key and passes it down; the bar only reports the key of a pressed tab. If the active tab
 * is missing from a new list, the first visible one replaces it. The bar itself keeps track of
 * which side has more tabs to scroll to and marks it with a chevron.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  type NativeScrollEvent,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useConfig } from '../config/useConfig';
import { Icon } from '../elements/Icon';
import { hideNavigationBar } from '../platform/hideNavigationBar';
import { useThemeColor } from '../theme/useThemeColor';
import { Tab } from './Tab';

export const TabsPosition = { Top: 'top', Bottom: 'bottom' } as const;
type Position = (typeof TabsPosition)[keyof typeof TabsPosition];

export type TabsScreenItem = {
  key: string | number;
  title: string;
  view: ReactNode;
  /**
   * Counts only when the screen is created; a later change leaves the selection alone.
   */
  isActive?: boolean;
  disabled?: boolean;
  showBadge?: boolean;
  count?: number;
  hidden?: boolean;
};

/**
 * Tabs share the window evenly down to this width. In a window of 400, three tabs get 133.3 each;
 * five would get 80, so they take 100 and the bar scrolls over 500.
 */
const MIN_TAB_WIDTH = 100;
const NO_CHEVRON = { left: false, right: false };

type TabBarProps = {
  tabs: TabsScreenItem[];
  activeKey: TabsScreenItem['key'];
  onSelect: (key: TabsScreenItem['key']) => void;
  position: Position;
  tabHeight: number;
};

function TabBar({ tabs, activeKey, onSelect, position, tabHeight }: TabBarProps) {
  const colors = useThemeColor();
  const window = useWindowDimensions();
  // No scroll event comes before the user scrolls, so the content size alone decides on the right
  // chevron at first. The left one waits for `handleScroll`.
  const [chevrons, setChevrons] = useState(NO_CHEVRON);

  // A chevron goes away within a tenth of the content from its end. With content of 1000 in a bar
  // of 400, the left one shows from an offset of 100 and the right one up to 900 - 400 = 500,
  // although scrolling ends at 600.
  const handleScroll = ({ contentSize, contentOffset, layoutMeasurement }: NativeScrollEvent) => {
    const { width } = contentSize;
    // Rounded down, because tabs that share the window evenly can add up to a fraction more than
    // its width, which is nothing to scroll to.
    setChevrons(
      Math.floor(width) <= window.width
        ? NO_CHEVRON
        : {
            left: contentOffset.x >= 0.1 * width,
            right: contentOffset.x <= 0.9 * width - layoutMeasurement.width,
          },
    );
  };

  // The chevrons lie over the tabs but take no touches, so the tab below one can still be pressed.
  return (
    <View style={[styles.tabBar, { height: tabHeight, backgroundColor: colors.backgroundColor }]}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onContentSizeChange={(width) =>
          setChevrons(({ left }) => ({ left, right: Math.floor(width) > window.width }))
        }
        onScroll={({ nativeEvent }) => handleScroll(nativeEvent)}
      >
        {tabs.map(({ key, title, disabled, showBadge, count }) => (
          <Tab
            key={key}
            title={title}
            disabled={disabled}
            showBadge={showBadge}
            count={count}
            isActive={key === activeKey}
            onPress={() => onSelect(key)}
            style={[
              { width: Math.max(window.width / tabs.length, MIN_TAB_WIDTH), height: tabHeight },
              position === TabsPosition.Top ? styles.borderBottom : styles.borderTop,
            ]}
          />
        ))}
      </ScrollView>
      {(['left', 'right'] as const)
        .filter((side) => chevrons[side])
        .map((side) => (
          <View
            key={side}
            pointerEvents="none"
            style={[
              styles.chevron,
              { [side]: 0, height: tabHeight - 6, backgroundColor: colors.backgroundColor },
            ]}
          >
            <Icon name={`chevron-${side}`} />
          </View>
        ))}
    </View>
  );
}

type TabsScreenProps = {
  items: TabsScreenItem[];
  position?: Position;
  tabHeight?: number;
  style?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
};

export function TabsScreen({
  items,
  position = Platform.OS === 'ios' ? TabsPosition.Bottom : TabsPosition.Top,
  tabHeight = 60,
  style,
  viewStyle,
}: TabsScreenProps) {
  const colors = useThemeColor();
  const { showActivityIndicator } = useConfig();
  const tabs = items.filter(({ hidden }) => !hidden);
  const [activeKey, setActiveKey] = useState(() => tabs.find(({ isActive }) => isActive)?.key);
  // Covers a list without an active item as well as an active tab that was removed or hidden.
  const activeTab = tabs.find(({ key }) => key === activeKey) ?? tabs[0];

  useEffect(() => {
    hideNavigationBar();
  }, []);

  if (activeTab == null) {
    return <View />;
  }
  // Setting state during the render makes React start it again at once, and the keys are equal
  // then, so it doesn't loop. Storing the key makes the replacement last: if C took over from B, C
  // stays active when B comes back.
  if (activeTab.key !== activeKey) {
    setActiveKey(activeTab.key);
  }

  const tabBar = (
    <TabBar
      tabs={tabs}
      activeKey={activeTab.key}
      onSelect={setActiveKey}
      position={position}
      tabHeight={tabHeight}
    />
  );

  // While the activity indicator shows, neither the bar nor the view takes touches. The views
  // share one place in the tree, so two of the same component type without keys of their own keep
  // their state across a switch.
  return (
    <View
      pointerEvents={showActivityIndicator ? 'none' : 'auto'}
      style={[styles.screen, { backgroundColor: colors.screenBackgroundColor }, style]}
    >
      {position === TabsPosition.Top && tabBar}
      <View style={[styles.view, viewStyle]}>{activeTab.view}</View>
      {position === TabsPosition.Bottom && tabBar}
    </View>
  );
}

/**
 * With `top: 3` and a height 6 below that of the bar, the chevron leaves the 3 wide border of the
 * tabs uncovered at either edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, width: '100%' },
  view: { flex: 1, minHeight: 0 },
  tabBar: { width: '100%' },
  borderBottom: { borderBottomWidth: 3 },
  borderTop: { borderTopWidth: 3 },
  // Opaque, so that the title that runs on below it doesn't mix with it.
  chevron: { position: 'absolute', top: 3, justifyContent: 'center', paddingHorizontal: 6 },
});
