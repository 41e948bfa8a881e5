/*
 * Turns datasets into series and draws them as lines, inside the frame shared with the bar chart.
 * A pressed point goes to showDetails, and the frame shows the popup that results.
 */
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import { AxisChartContainer, type AxisChartProps } from './AxisChartContainer';
import { initLineData } from './chartData';
import { getChartSizes } from './chartSizes';
import { Lines } from './drawing/Lines';
import { useDetailsPopup } from './useDetailsPopup';

type LineChartProps = AxisChartProps & { backgroundColor?: string };

export function LineChart({
  widthGraph,
  datasets,
  spacing,
  backgroundColor,
  rotateLabel = true,
  ...container
}: LineChartProps) {
  const colors = useThemeColor();
  const window = useWindowDimensions();
  const width = widthGraph ?? window.width;
  const { showDetails, popup } = useDetailsPopup();
  // The first series alone sets the count for the sizes: with series of 12 and 5 points the chart
  // is laid out for 12. Without any series the count is 0.
  const series = useMemo(
    () => initLineData(datasets, rotateLabel, spacing, colors),
    [datasets, rotateLabel, spacing, colors],
  );

  return (
    <AxisChartContainer {...container} widthGraph={width} rotateLabel={rotateLabel} popup={popup}>
      <Lines
        {...getChartSizes(width, series[0]?.data.length ?? 0, spacing)}
        series={series}
        axisColor={colors.secondaryColor_dark.background}
        backgroundColor={backgroundColor}
        onPress={showDetails}
      />
    </AxisChartContainer>
  );
}
