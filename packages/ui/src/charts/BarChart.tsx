import { useMemo } from 'react';
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import { AxisChartContainer } from './AxisChartContainer';
import type { ChartDataset } from './ChartPoint';
import { initBarData } from './chartData';
import { getChartSizes } from './chartSizes';
import { Bars } from './drawing/Bars';
import { HorizontalBars } from './drawing/HorizontalBars';
import { useDetailsPopup } from './useDetailsPopup';

type BarChartProps = {
  style?: StyleProp<ViewStyle>;
  widthGraph?: number;
  datasets?: ChartDataset[] | null;
  spacing?: number;
  horizontal?: boolean;
  title?: string;
  rotateLabel?: boolean;
  hideCardBackground?: boolean;
  translator?: Translator;
};

export function BarChart({
  style,
  widthGraph,
  datasets,
  spacing,
  horizontal = false,
  title,
  rotateLabel = true,
  hideCardBackground = false,
  translator,
}: BarChartProps) {
  const colors = useThemeColor();
  const window = useWindowDimensions();
  const width = widthGraph ?? window.width * 0.6;
  const { showDetails, popup } = useDetailsPopup();
  const items = useMemo(
    () => initBarData(datasets, rotateLabel, spacing, colors),
    [datasets, rotateLabel, spacing, colors],
  );

  const BarsView = horizontal ? HorizontalBars : Bars;

  return (
    <AxisChartContainer
      widthGraph={width}
      hideCardBackground={hideCardBackground}
      title={title}
      rotateLabel={rotateLabel}
      popup={popup}
      translator={translator}
      style={style}
    >
      <BarsView
        {...getChartSizes(width, items.length, spacing)}
        items={items}
        axisColor={colors.secondaryColor_dark.background}
        onPress={showDetails}
      />
    </AxisChartContainer>
  );
}
