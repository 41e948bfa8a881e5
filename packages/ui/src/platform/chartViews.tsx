import type { AxisChartSizes, BarsProps, LinesProps, SlicesProps } from './chartTypes';

// Most screens have no chart: the library is read when the first one is drawn, not at start.
const loadCharts = (): typeof import('react-native-gifted-charts') =>
  require('react-native-gifted-charts');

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

export function Bars({ items, horizontal, axisColor, onPress, ...sizes }: BarsProps) {
  const { BarChart } = loadCharts();
  const axisText = { color: axisColor };

  return (
    <BarChart
      {...fitIntoWidth(sizes)}
      horizontal={horizontal}
      data={items}
      labelWidth={Number(items[0]?.labelTextStyle.width) || undefined}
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

export function Lines({ series, axisColor, backgroundColor, onPress, ...sizes }: LinesProps) {
  const { LineChart } = loadCharts();
  const axisText = { color: axisColor };
  const hasValues = series.some(({ data }) => data.some(({ value }) => value !== 0));

  return (
    <LineChart
      {...fitIntoWidth(sizes)}
      dataSet={series.map(({ data, color }) => ({ data, color, dataPointsColor: color }))}
      maxValue={hasValues ? undefined : EMPTY_AXIS}
      isAnimated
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
  const { PieChart } = loadCharts();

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
