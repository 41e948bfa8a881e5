import { useMemo } from 'react';
import { BarChart, LineChart, PieChart } from 'react-native-gifted-charts';
import type { AxisChartSizes, BarItem, BarsProps, LinesProps, SlicesProps } from './chartTypes';

/** The library scales its axis by the highest value and fails on a chart without one. */
const EMPTY_AXIS = 10;

/** Left alone, the library draws the axis and the rules beyond the width that it is given. */
const fitIntoWidth = ({ width, spacing, initialSpacing, endSpacing }: AxisChartSizes) => ({
  width,
  spacing,
  initialSpacing: Math.min(initialSpacing, width / 4),
  endSpacing,
  xAxisLength: width,
  rulesLength: width,
});

const MAX_BAR_WIDTH = 30;
const MIN_BAR_WIDTH = 12;

/** Bars as wide as usual, or narrower where all of them can then be seen without scrolling. */
const getBarWidth = (items: BarItem[], { width, initialSpacing }: AxisChartSizes) => {
  const gaps = items.reduce((sum, { spacing }) => sum + spacing, initialSpacing);
  const fitting = Math.floor((width - gaps) / items.length);

  return Math.max(MIN_BAR_WIDTH, Math.min(MAX_BAR_WIDTH, fitting || MAX_BAR_WIDTH));
};

const getLabelWidth = (item?: BarItem) => Number(item?.labelTextStyle.width) || undefined;

/** A label starts where its bar does; a wider one is drawn back to stand under the middle. */
const centreLabels = (items: BarItem[], barWidth: number) =>
  items.map((item) => {
    const { left = 0 } = item.labelTextStyle;
    const overhang = ((getLabelWidth(item) ?? barWidth) - barWidth) / 2;

    return { ...item, labelTextStyle: { ...item.labelTextStyle, left: Number(left) - overhang } };
  });

export function Bars({ items, horizontal, axisColor, onPress, ...sizes }: BarsProps) {
  const axisText = { color: axisColor };
  const fittedSizes = fitIntoWidth(sizes);
  const barWidth = getBarWidth(items, fittedSizes);
  const centredItems = useMemo(() => centreLabels(items, barWidth), [items, barWidth]);

  return (
    <BarChart
      {...fittedSizes}
      // The library keeps this room free twice before the first bar.
      initialSpacing={fittedSizes.initialSpacing / 2}
      horizontal={horizontal}
      data={centredItems}
      barWidth={barWidth}
      labelWidth={getLabelWidth(items[0])}
      maxValue={items.some(({ value }) => value !== 0) ? undefined : EMPTY_AXIS}
      isAnimated
      barBorderRadius={4}
      barBorderTopLeftRadius={7}
      barBorderTopRightRadius={7}
      barBorderBottomLeftRadius={0}
      barBorderBottomRightRadius={0}
      xAxisLabelTextStyle={axisText}
      yAxisTextStyle={axisText}
      xAxisColor={axisColor}
      yAxisColor={axisColor}
      onPress={onPress}
    />
  );
}

const POINT_RADIUS = 6;
/** Half a slanted label: the one of the last point reaches beyond it. */
const LABEL_OVERHANG = 22;

/** Moves the points a little closer where the last one would just miss the edge. */
const keepLastPointVisible = (sizes: AxisChartSizes, count: number): AxisChartSizes => {
  const needed = sizes.initialSpacing + sizes.spacing * (count - 1) + LABEL_OVERHANG;
  const isNearMiss = needed > sizes.width && needed - sizes.width < sizes.spacing;
  const scale = isNearMiss ? sizes.width / needed : 1;

  return {
    ...sizes,
    spacing: sizes.spacing * scale,
    initialSpacing: sizes.initialSpacing * scale,
  };
};

export function Lines({ series, axisColor, backgroundColor, onPress, ...sizes }: LinesProps) {
  const axisText = { color: axisColor };
  const hasValues = series.some(({ data }) => data.some(({ value }) => value !== 0));

  return (
    <LineChart
      {...keepLastPointVisible(fitIntoWidth(sizes), series[0]?.data.length ?? 0)}
      dataSet={series.map(({ data, color }) => ({ data, color, dataPointsColor: color }))}
      maxValue={hasValues ? undefined : EMPTY_AXIS}
      isAnimated
      // Points that are drawn with the animation take no presses.
      renderDataPointsAfterAnimationEnds
      dataPointsRadius={POINT_RADIUS}
      backgroundColor={backgroundColor}
      xAxisLabelTextStyle={axisText}
      yAxisTextStyle={axisText}
      xAxisColor={axisColor}
      yAxisColor={axisColor}
      onPress={onPress}
    />
  );
}

export function Slices({ slices, holeColor, centerLabel, onPress, ...shape }: SlicesProps) {
  return (
    <PieChart
      {...shape}
      data={slices}
      innerCircleColor={holeColor}
      centerLabelComponent={centerLabel}
      onPress={onPress}
    />
  );
}
