import { useMemo } from 'react';
import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/texts';
import { AxisChartContainer } from './AxisChartContainer';
import type { ChartDataset } from './ChartPoint';
import { initLineData } from './chartData';
import { getChartSizes } from './chartSizes';
import { Lines } from './drawing/Lines';
import { useDetailsPopup } from './useDetailsPopup';

type LineChartProps = {
  style?: StyleProp<ViewStyle>;
  widthGraph?: number;
  datasets?: ChartDataset[] | null;
  spacing?: number;
  backgroundColor?: string;
  title?: string;
  rotateLabel?: boolean;
  hideCardBackground?: boolean;
  translator?: Translator;
};

export function LineChart({
  style,
  widthGraph,
  datasets,
  spacing,
  backgroundColor,
  title,
  rotateLabel = true,
  hideCardBackground = false,
  translator,
}: LineChartProps) {
  const colors = useThemeColor();
  const window = useWindowDimensions();
  const width = widthGraph ?? window.width;
  const { showDetails, popup } = useDetailsPopup();
  const series = useMemo(
    () => initLineData(datasets, rotateLabel, spacing, colors),
    [datasets, rotateLabel, spacing, colors],
  );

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
