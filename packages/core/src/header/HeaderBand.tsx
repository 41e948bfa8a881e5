/*
 * Draws one strip of text and lets it slide when it is wider than the window. The text is laid out
 * first, its measured width goes into state, and that width starts the animation or leaves the
 * text at rest.
 */
import { type Color, Text, useThemeColor } from '@yav/ui';
import { useEffect, useRef, useState } from 'react';
import { Animated, Dimensions, Easing, ScrollView, StyleSheet, View } from 'react-native';
import { HeaderBandHelper } from './HeaderBandHelper';

const WINDOW_WIDTH = Dimensions.get('window').width;
const PAUSE_MS = 3_000;
const MS_PER_POINT = 15;

type HeaderBandProps = { color?: Color; text?: string; showIf?: boolean };

/** A text too long for the window moves through it, again and again. */
function useSlide(width: number) {
  const offset = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    offset.setValue(0);
    if (width <= WINDOW_WIDTH) return;
    // Each round waits, then moves the text out to the left at constant speed: a width of 500
    // takes 3 seconds of pause and 7.5 seconds of movement. The loop then begins again from 0.
    const slide = Animated.loop(
      Animated.timing(offset, {
        toValue: -width,
        delay: PAUSE_MS,
        duration: width * MS_PER_POINT,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    slide.start();
    // A new width or an unmount ends the old loop before another can drive the same value.
    return () => slide.stop();
  }, [offset, width]);

  return offset;
}

export function HeaderBand({ color, text, showIf = true }: HeaderBandProps) {
  const { secondaryColor } = useThemeColor();
  const [width, setWidth] = useState(0);
  const translateX = useSlide(width);
  // Stands after the hooks, which React needs in the same order on each render, shown or not.
  if (!showIf) return null;

  const { background_light, foreground } = color ?? secondaryColor;
  return (
    <View style={[styles.band, { backgroundColor: background_light }]} accessibilityRole="alert">
      <ScrollView horizontal scrollEnabled={false} contentContainerStyle={styles.content}>
        <Animated.View
          style={{ transform: [{ translateX }] }}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        >
          <Text fontSize={12} textColor={foreground} numberOfLines={1}>
            {text}
          </Text>
        </Animated.View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: HeaderBandHelper.bandHeight, width: '100%' },
  content: { minWidth: '100%', alignItems: 'center', justifyContent: 'center' },
});
