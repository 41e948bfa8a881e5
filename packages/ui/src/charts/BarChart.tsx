/*
 * Turns datasets into bar items and draws them upright or lying, inside the frame shared with the
 * line chart. A pressed bar goes through showDetails into the popup state, which the frame shows
 * as a dialog.
 */
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import { AxisChartContainer, type AxisChartProps } from './AxisChartContainer';
import { initBarData } from './chartData';
import { getChartSizes } from './chartSizes';
import { Bars } from './drawing/Bars';
import { HorizontalBars } from './drawing/HorizontalBars';
import { useDetailsPopup } from './useDetailsPopup';

type BarChartProps = AxisChartProps & { horizontal?: boolean };

export function BarChart({
  widthGraph,
  datasets,
  spacing,
  horizontal = false,
  rotateLabel = true,
  ...container
}: BarChartProps) {
  const colors = useThemeColor();
  const window = useWindowDimensions();
  // Takes 60% of the window unless a width is given, so a window 400 wide yields 240.
  const width = widthGraph ?? window.width * 0.6;
  const { showDetails, popup } = useDetailsPopup();
  // The items are kept while the inputs stay the same; a parent that builds a new datasets array
  // in every render makes them be computed anew each time.
  const items = useMemo(
    () => initBarData(datasets, rotateLabel, spacing, colors),
    [datasets, rotateLabel, spacing, colors],
  );

  const BarsView = horizontal ? HorizontalBars : Bars;

  return (
    <AxisChartContainer {...container} widthGraph={width} rotateLabel={rotateLabel} popup={popup}>
      <BarsView
        {...getChartSizes(width, items.length, spacing)}
        items={items}
        axisColor={colors.secondaryColor_dark.background}
        onPress={showDetails}
      />
    </AxisChartContainer>
  );
}
