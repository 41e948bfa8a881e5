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
import { initBarData } from './chartData';
import { getChartSizes } from './chartSizes';
import { DetailsPopup } from './DetailsPopup';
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
    <ChartContainer widthGraph={width} hideCardBackground={hideCardBackground} style={style}>
      <BarsView
        {...getChartSizes(width, items.length, spacing)}
        items={items}
        axisColor={colors.secondaryColor_dark.background}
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
