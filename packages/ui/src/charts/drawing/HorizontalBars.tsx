/*
 * Draws bars that run sideways from a zero line, with labels in a column on the left and tick
 * values underneath. The rows are stacked first, because their sum gives the chart its height; the
 * scale then turns values into distances from the left edge of the plot. Labels and ticks stay
 * outside Growing, so they stand still while the bars grow. A press passes the item on.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { Text } from '../../elements/Text';
import type { BarItem } from './chartTypes';
import { Growing } from './Growing';
import { getAxisScale } from './getAxisScale';
import { getShortNumber } from './getShortNumber';

const BAR_HEIGHT = 24;
const LABEL_WIDTH = 70;
const END_ROOM = 20;

type HorizontalBarsProps = {
  items: BarItem[];
  width: number;
  axisColor: string;
  onPress: (item: BarItem) => void;
};

/** Lying bars, one under the other, with their labels on the left. */
export function HorizontalBars({ items, width, axisColor, onPress }: HorizontalBarsProps) {
  const scale = getAxisScale(items.map(({ value }) => value));
  // The plot begins after the labels and ends 20 beyond `width`: 240 gives 240 - 70 + 20 = 190.
  const plotWidth = width - LABEL_WIDTH + END_ROOM;
  const getLeft = (value: number) => scale.getPlace(value) * plotWidth;

  // Rows are placed absolutely and give their parent no height, so the sum, with the spacing after
  // the last bar, has to be set on the chart.
  let end = 0;
  const bars = items.map((item) => {
    const top = end;
    end += BAR_HEIGHT + item.spacing;
    return { item, top };
  });

  // A bar begins at the smaller of zero and its value. With a plot of 190 and an axis from -40 to
  // 60, zero is at 76: the bar for 60 runs 114 to the right of it, and the one for -30 goes from
  // 19 to 76.
  return (
    <View style={[styles.chart, { height: end }]}>
      {bars.map(({ item, top }, index) => (
        <Text
          key={index}
          numberOfLines={1}
          fontSize={13}
          textColor={axisColor}
          style={[styles.label, { top }]}
        >
          {item.label}
        </Text>
      ))}
      <View style={[styles.plot, { width: plotWidth }]}>
        {scale.ticks.map((tick) => (
          <View key={tick} style={[styles.tick, { left: getLeft(tick) }]}>
            <View
              style={[styles.rule, { backgroundColor: axisColor }, tick === 0 && styles.zeroRule]}
            />
            <Text numberOfLines={1} fontSize={12} textColor={axisColor} style={styles.tickText}>
              {getShortNumber(tick)}
            </Text>
          </View>
        ))}
        <Growing direction="right" origin={getLeft(0)}>
          {bars.map(({ item, top }, index) => (
            <Pressable
              key={index}
              accessibilityRole="button"
              accessibilityLabel={`${item.title}: ${item.value}`}
              onPress={() => onPress(item)}
              style={[styles.row, { top }]}
            >
              <View
                style={[
                  styles.bar,
                  {
                    backgroundColor: item.frontColor,
                    left: getLeft(Math.min(0, item.value)),
                    width: Math.abs(getLeft(item.value) - getLeft(0)),
                  },
                ]}
              />
            </Pressable>
          ))}
        </Growing>
      </View>
    </View>
  );
}

/**
 * Half the box around a tick. The negative margin of the same size centres the line and its number
 * on the value.
 */
const TICK_REACH = 25;

/**
 * Ticks reach 18 below the plot, just the line height of their numbers, and the chart's bottom
 * margin of 20 keeps that strip free. A row is as wide as the plot, so a short bar can be pressed
 * beside its end too.
 */
const styles = StyleSheet.create({
  chart: { minHeight: BAR_HEIGHT, marginBottom: 20 },
  label: { position: 'absolute', width: LABEL_WIDTH - 8, lineHeight: BAR_HEIGHT },
  plot: { position: 'absolute', left: LABEL_WIDTH, top: 0, bottom: 0 },
  tick: {
    position: 'absolute',
    top: 0,
    bottom: -18,
    width: 2 * TICK_REACH,
    marginLeft: -TICK_REACH,
    alignItems: 'center',
  },
  rule: { flex: 1, width: 1, opacity: 0.15 },
  zeroRule: { opacity: 1 },
  tickText: { lineHeight: 18 },
  row: { position: 'absolute', left: 0, right: 0, height: BAR_HEIGHT },
  bar: { position: 'absolute', height: '100%', borderRadius: 4 },
});
