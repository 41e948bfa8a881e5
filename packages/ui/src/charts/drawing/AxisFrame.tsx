import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '../../elements/Text';
import { Growing } from './Growing';
import type { AxisScale } from './getAxisScale';
import { getShortNumber } from './getShortNumber';

/** From the lowest to the highest value. */
export const PLOT_HEIGHT = 200;
const TOP_ROOM = 10;
const LABEL_TOP = 8;
const LABEL_ROOM = 28;
/** The slanted labels reach into the room that the chart keeps free below for them. */
const SLANTED_LABEL_ROOM = 58;
const TICK_WIDTH = 40;

type AxisLabel = { text?: string; middle: number; style: TextStyle };

type AxisFrameProps = {
  scale: AxisScale;
  axisColor: string;
  backgroundColor?: string;
  /** What is seen at once; a wider content scrolls. */
  width: number;
  contentWidth: number;
  labels: AxisLabel[];
  children: ReactNode;
};

/** The value axis on the left, its lines, and the labels under what a chart draws. */
export function AxisFrame({
  scale,
  axisColor,
  backgroundColor,
  width,
  contentWidth,
  labels,
  children,
}: AxisFrameProps) {
  const getTop = (value: number) => (1 - scale.getPlace(value)) * PLOT_HEIGHT;
  const shownLabels = labels.filter(({ text }) => text);
  const freeLabel = { maxWidth: Math.min(2 * LABEL_REACH, contentWidth / shownLabels.length) };

  return (
    <View style={styles.frame}>
      <View style={styles.ticks}>
        {scale.ticks.map((tick) => (
          <Text
            key={tick}
            numberOfLines={1}
            fontSize={11}
            textColor={axisColor}
            style={[styles.tick, { top: TOP_ROOM + getTop(tick) - 8 }]}
          >
            {getShortNumber(tick)}
          </Text>
        ))}
      </View>
      <ScrollView
        horizontal
        scrollEnabled={contentWidth > width}
        showsHorizontalScrollIndicator={false}
        style={[styles.scroll, { width }]}
      >
        <View style={{ width: Math.max(width, contentWidth) }}>
          <View style={[styles.plot, { backgroundColor, borderColor: axisColor }]}>
            {scale.ticks.map((tick) => (
              <View
                key={tick}
                style={[
                  styles.rule,
                  { top: getTop(tick), backgroundColor: axisColor },
                  tick === 0 && styles.zeroRule,
                ]}
              />
            ))}
            <Growing direction="up" origin={getTop(0)}>
              {children}
            </Growing>
          </View>
          {shownLabels.map(({ text, middle, style }, index) => (
            <View key={index} style={[styles.label, { left: middle - LABEL_REACH }]}>
              <Text numberOfLines={1} style={[style, style.width == null && freeLabel]}>
                {text}
              </Text>
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/** Half the box that a label is centred in: wide enough for any. */
const LABEL_REACH = 60;

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', height: TOP_ROOM + PLOT_HEIGHT + LABEL_ROOM },
  ticks: { width: TICK_WIDTH },
  // Reaches into the padding around the chart: "-12.5M" has to fit.
  tick: { position: 'absolute', left: -5, right: 4, lineHeight: 16, textAlign: 'right' },
  scroll: {
    flexGrow: 0,
    height: TOP_ROOM + PLOT_HEIGHT + SLANTED_LABEL_ROOM,
    marginBottom: LABEL_ROOM - SLANTED_LABEL_ROOM,
  },
  plot: { height: PLOT_HEIGHT, marginTop: TOP_ROOM, borderLeftWidth: 1 },
  rule: { position: 'absolute', left: 0, right: 0, height: 1, opacity: 0.15 },
  zeroRule: { opacity: 1 },
  label: {
    position: 'absolute',
    top: TOP_ROOM + PLOT_HEIGHT + LABEL_TOP,
    width: 2 * LABEL_REACH,
    alignItems: 'center',
  },
});
