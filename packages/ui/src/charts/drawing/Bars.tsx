/*
 * Draws standing bars inside AxisFrame, which adds the value axis, the labels and the scrolling.
 * The bars are laid out from left to right first, since the frame needs the total width, and the
 * shared scale then turns values into heights. A press hands the whole item to `onPress`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { AxisFrame, PLOT_HEIGHT } from './AxisFrame';
import type { AxisChartSizes, BarItem } from './chartTypes';
import { getAxisScale } from './getAxisScale';

const MAX_BAR_WIDTH = 30;
const MIN_BAR_WIDTH = 12;

type BarsProps = AxisChartSizes & {
  items: BarItem[];
  axisColor: string;
  onPress: (item: BarItem) => void;
};

/** Standing bars, narrower than usual where all of them can then be seen without scrolling. */
export function Bars({ items, width, initialSpacing, axisColor, onPress }: BarsProps) {
  const scale = getAxisScale(items.map(({ value }) => value));
  const start = Math.min(initialSpacing, width / 4);
  const gaps = items.reduce((sum, { spacing }) => sum + spacing, start);
  // What the gaps leave is shared out, between 12 and 30 for each bar. With a width of 240, a
  // start of 18.125 and eight gaps of 24, under 30 is left: 3 a bar, so 12 is used and the chart
  // scrolls. Without items, the 1 avoids a division by zero.
  const barWidth = Math.max(
    MIN_BAR_WIDTH,
    Math.min(MAX_BAR_WIDTH, Math.floor((width - gaps) / (items.length || 1))),
  );

  // Ends up behind the last bar and its spacing, which makes it the content width below.
  let end = start;
  const bars = items.map((item) => {
    const left = end;
    end += barWidth + item.spacing;
    return { item, left };
  });

  // A bar spans from zero to its value. On an axis from -40 to 60, zero lies 80 above the bottom:
  // a bar for 60 starts there and is 120 high, one for -30 starts at 20 and is 60 high, so it
  // hangs from the zero line.
  return (
    <AxisFrame
      scale={scale}
      axisColor={axisColor}
      width={width}
      contentWidth={end}
      labels={bars.map(({ item, left }) => ({
        text: item.label,
        middle: left + barWidth / 2,
        style: item.labelTextStyle,
      }))}
    >
      {bars.map(({ item, left }, index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${item.title}: ${item.value}`}
          onPress={() => onPress(item)}
          style={[styles.column, { left, width: barWidth }]}
        >
          <View
            style={[
              styles.bar,
              item.value < 0 && styles.hangingBar,
              {
                backgroundColor: item.frontColor,
                bottom: scale.getPlace(Math.min(0, item.value)) * PLOT_HEIGHT,
                height: Math.abs(scale.getPlace(item.value) - scale.getPlace(0)) * PLOT_HEIGHT,
              },
            ]}
          />
        </Pressable>
      ))}
    </AxisFrame>
  );
}

const styles = StyleSheet.create({
  // As high as the chart, so that a low bar can be pressed too.
  column: { position: 'absolute', top: 0, bottom: 0 },
  bar: { position: 'absolute', width: '100%', borderTopLeftRadius: 7, borderTopRightRadius: 7 },
  hangingBar: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    borderBottomLeftRadius: 7,
    borderBottomRightRadius: 7,
  },
});
