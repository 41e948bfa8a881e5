import { useMemo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import type { Translator } from '../utils/Translator';
import { ChartContainer } from './ChartContainer';
import type { ChartDataset } from './ChartPoint';
import { ChartTitle } from './ChartTitle';
import { initLineData } from './chartData';
import { getChartSizes } from './chartSizes';
import { DetailsPopup } from './DetailsPopup';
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
    <ChartContainer widthGraph={width} hideCardBackground={hideCardBackground} style={style}>
      <Lines
        {...getChartSizes(width, series[0]?.data.length ?? 0, spacing)}
        series={series}
        axisColor={colors.secondaryColor_dark.background}
        backgroundColor={backgroundColor}
        onPress={showDetails}
      />
      <View style={rotateLabel && styles.belowLabels}>
        <ChartTitle title={title} align />
      </View>
      <DetailsPopup {...popup} translator={translator} />
    </ChartContainer>
  );
}

// Slanted labels reach into this room, whether a title follows or not.
const styles = StyleSheet.create({ belowLabels: { marginTop: 30 } });
