/*
 * Draws one button of a bar, with a number bubble at its corner when there is something to count
 * and a title below. A change of selection springs the button between its resting and its full
 * scale. The bubble sits inside the scaled view and grows along, while the title keeps its size.
 */
import { useEffect, useRef } from 'react';
import { Animated, type LayoutChangeEvent, Platform, StyleSheet, View } from 'react-native';
import { Button } from '../buttons/Button';
import type { Color } from '../theme/Color';
import { useThemeColor } from '../theme/useThemeColor';
import { NumberBubble } from '../values/NumberBubble';
import { ItemTitle } from './ItemTitle';

type BarItemProps = {
  iconName: string;
  color?: Color | null;
  title?: string;
  accessibilityLabel?: string;
  isSelected?: boolean;
  size: number;
  disabled?: boolean;
  indicator?: number;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * Applied as a transform, which leaves the layout alone: a button of size 50 looks 40 wide at rest
 * but still takes 50, so its neighbours don't move.
 */
const RESTING_SCALE = 0.8;
/** Titles may use the room between the buttons. */
const TITLE_OVERHANG = 10;

export function BarItem({
  iconName,
  color,
  title,
  accessibilityLabel,
  isSelected = false,
  size,
  disabled,
  indicator = 0,
  onPress,
  onLayout,
}: BarItemProps) {
  const colors = useThemeColor();
  // The ref keeps one value for the life of the item. It starts at rest, so an item that is
  // selected from the start grows into place.
  const scale = useRef(new Animated.Value(RESTING_SCALE)).current;
  const itemColor = color ?? colors.primaryColor;

  useEffect(() => {
    Animated.spring(scale, {
      toValue: isSelected ? 1 : RESTING_SCALE,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [isSelected, scale]);

  return (
    <View style={[styles.item, { width: size + 2 * TITLE_OVERHANG }]} onLayout={onLayout}>
      <Animated.View style={{ transform: [{ scale }] }}>
        <Button
          iconName={iconName}
          iconSize={size * 0.6}
          width={size}
          color={itemColor}
          accessibilityLabel={accessibilityLabel}
          disabled={disabled}
          onPress={onPress}
          style={[styles.button, { height: size }]}
          styleIcon={styles.icon}
        />
        {indicator > 0 && (
          <NumberBubble number={indicator} color={itemColor} style={styles.indicator} />
        )}
      </Animated.View>
      <ItemTitle title={title} />
    </View>
  );
}

/**
 * The negative margin takes back the width added for the title. With size 50 the item is 70 wide,
 * and margins of -8 on both sides leave 54: the button and 2 on either side.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'center', marginHorizontal: 2 - TITLE_OVERHANG, marginBottom: 6 },
  button: { marginVertical: 0 },
  icon: { margin: 0 },
  indicator: { position: 'absolute', top: -5, right: -10 },
});
