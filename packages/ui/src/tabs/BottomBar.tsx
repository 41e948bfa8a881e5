/*
 * Shows the view of the selected item above a bar of buttons, with an underline that slides to the
 * selected one. The selection is held as a key and looked up among the visible items in each
 * render. A press on another item with a view first asks `onLeave`, and the key changes only once
 * that lets it go on. The buttons report their layout, which gives the underline its target.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '../elements/Card';
import { FootPlace } from '../elements/FootPlace';
import { useThemeColor } from '../theme/useThemeColor';
import { BarItem } from './BarItem';
import { type BottomBarItem, getVisibleItems, type VisibleBottomBarItem } from './bottomBarItems';
import { ItemTitle } from './ItemTitle';

type BottomBarProps = {
  items?: BottomBarItem[] | null;
  updateActiveItem?: boolean;
  itemSize?: number;
  manageActiveTitle?: boolean;
  /** Asked before the view that is shown goes: it calls what it gets once that may be. */
  onLeave?: (goOn: () => void) => void;
  style?: StyleProp<ViewStyle>;
};

const UNDERLINE_WIDTH = 41;

const getFirstView = (items: VisibleBottomBarItem[]) =>
  items.find(({ viewComponent }) => viewComponent != null)?.key;

const getActive = (items: VisibleBottomBarItem[]) => items.find(({ isActive }) => isActive)?.key;

export function BottomBar({
  items,
  updateActiveItem = false,
  itemSize = 50,
  manageActiveTitle = true,
  onLeave = (goOn) => goOn(),
  style,
}: BottomBarProps) {
  const colors = useThemeColor();
  // A new array counts as a new list even if its content is equal: the effect below then runs
  // again and, with `updateActiveItem`, goes back to the item marked as active.
  const visibleItems = useMemo(() => getVisibleItems(items), [items]);
  // Worked out here as well as in the effect, so that the first render already shows a view.
  const [selectedKey, setSelectedKey] = useState(
    () => (updateActiveItem ? getActive(visibleItems) : undefined) ?? getFirstView(visibleItems),
  );
  const selectedItem = visibleItems.find(({ key }) => key === selectedKey);

  useEffect(() => {
    const activeKey = updateActiveItem ? getActive(visibleItems) : undefined;
    // The active item comes first, then the present selection, and the first item with a view only
    // when nothing was selected yet, as with a list that arrives late.
    setSelectedKey((key) => activeKey ?? key ?? getFirstView(visibleItems));
  }, [updateActiveItem, visibleItems]);

  // Filled by the layout events and read by the effect below. A ref is enough, as a new position
  // needs no render.
  const positions = useRef<Record<string, number>>({});
  const underlineX = useRef(new Animated.Value(0)).current;

  // Slides the underline when the selection changes. Before the first layout there is no position
  // yet, so nothing moves here and the layout handler puts the line in place.
  useEffect(() => {
    const position = selectedKey == null ? undefined : positions.current[selectedKey];
    if (position != null) {
      Animated.spring(underlineX, {
        toValue: position,
        damping: 13,
        stiffness: 90,
        mass: 1,
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    }
  }, [selectedKey, underlineX]);

  const handlePress = ({ key, onPress, viewComponent }: VisibleBottomBarItem) => {
    // An action, or the item already shown, replaces no view, so `onLeave` isn't asked.
    if (viewComponent == null || key === selectedKey) return onPress?.();
    // Both steps wait inside the callback: if `onLeave` never calls it, the item's `onPress`
    // doesn't run and the present view stays.
    onLeave(() => {
      onPress?.();
      setSelectedKey(key);
    });
  };

  // The `in` test for `isSelected` looks for the property itself, so an item that carries
  // `onPress` isn't enlarged even while its view is shown; the underline still goes to it.
  return (
    <View style={styles.container}>
      <View style={styles.view}>{selectedItem?.viewComponent}</View>
      <FootPlace>
        <Card style={[styles.bar, style]}>
          <View style={styles.buttons}>
            {visibleItems.map((item) => (
              <BarItem
                key={item.key}
                iconName={item.iconName}
                color={item.color}
                title={manageActiveTitle ? undefined : item.title}
                accessibilityLabel={item.accessibilityLabel ?? item.title}
                isSelected={item.key === selectedKey && !('onPress' in item)}
                size={itemSize}
                disabled={item.disabled}
                indicator={item.indicator}
                onPress={() => handlePress(item)}
                onLayout={({ nativeEvent: { layout } }) => {
                  // Centres the underline below the item: at x = 100 and 70 wide, it starts at 100
                  // + (70 - 41) / 2 = 114.5.
                  const position = layout.x + (layout.width - UNDERLINE_WIDTH) / 2;
                  positions.current[item.key] = position;
                  if (item.key === selectedKey) {
                    // Jumps without a spring, so that the line stays with its button when the bar
                    // is laid out anew, for example after the window was resized.
                    underlineX.setValue(position);
                  }
                }}
              />
            ))}
            <Animated.View
              style={[
                styles.underline,
                {
                  backgroundColor: (selectedItem?.color ?? colors.primaryColor).background,
                  transform: [{ translateX: underlineX }],
                },
              ]}
            />
          </View>
          {manageActiveTitle && (
            <ItemTitle title={selectedItem?.title} style={styles.activeTitle} />
          )}
        </Card>
      </FootPlace>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, width: '100%' },
  // Takes what the bar leaves, whatever the window, the header and the bar measure.
  view: { flex: 1, minHeight: 0 },
  bar: {
    width: '90%',
    alignSelf: 'center',
    paddingLeft: 20,
    paddingRight: 20,
    paddingTop: 10,
    paddingBottom: 10,
    marginBottom: 10,
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'flex-end' },
  underline: {
    position: 'absolute',
    left: 0,
    bottom: 2,
    width: UNDERLINE_WIDTH,
    height: 2,
    borderRadius: 1,
  },
  activeTitle: { fontWeight: 'bold' },
});
