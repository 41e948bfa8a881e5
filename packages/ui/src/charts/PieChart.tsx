/*
 * Draws the points of one dataset as a pie or donut and shows the label and value of the slice
 * pressed last. The points become slices with a number and a colour; a press stores the chosen
 * slice as text, and that state feeds both the label and the growing of the slice. Pressing the
 * same slice again clears it.
 */
import { useMemo, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useThemeColor } from '../theme/useThemeColor';
import { Chart } from './Chart';
import { ChartLegend } from './ChartLegend';
import type { ChartDataset } from './ChartPoint';
import { ChartTitle } from './ChartTitle';
import { getLabelText } from './chartData';
import { getContainerMinWidth, getContainerWidth, MARGIN } from './chartSizes';
import type { PieSlice } from './drawing/chartTypes';
import { GROWTH, Slices } from './drawing/Slices';
import { LabelView, type SelectedSlice } from './LabelView';

/**
 * With focusOnPress off, neither the label nor the growth is shown. With just sectionAutoFocus
 * off, the label still appears but the slice keeps its size.
 */
type PieChartProps = {
  styleContainer?: StyleProp<ViewStyle>;
  widthGraph?: number;
  datasets?: ChartDataset | null;
  legend?: boolean;
  title?: string;
  donut?: boolean;
  showGradient?: boolean;
  sectionAutoFocus?: boolean;
  radius?: number;
  innerRadius?: number;
  focusOnPress?: boolean;
};

const NO_SELECTION: SelectedSlice = { label: '', value: '' };

export function PieChart({
  styleContainer,
  widthGraph,
  datasets,
  legend = false,
  title,
  donut = false,
  showGradient = false,
  sectionAutoFocus = true,
  radius = 90,
  innerRadius = 60,
  focusOnPress = true,
}: PieChartProps) {
  const colors = useThemeColor();
  const window = useWindowDimensions();
  const [selectedItem, setSelectedItem] = useState(NO_SELECTION);

  // A value given as text becomes a number, so '12.50' counts and is later shown as 12.5, while
  // text that is no number counts as 0. A point without a colour takes one from the theme by its
  // position.
  const slices = useMemo<PieSlice[]>(
    () =>
      (Array.isArray(datasets) ? datasets : []).map((point, index) => ({
        label: getLabelText(point),
        value: Number(point.value) || 0,
        color: point.color ?? Chart.getChartColor(index, colors).background,
      })),
    [datasets, colors],
  );
  // The scale below is at most 1, so a wide container does not enlarge the pie. If half the needed
  // width is there, a radius of 90 becomes 45 and an inner radius of 60 becomes 30, which keeps
  // the ring's proportions.
  const containerWidth = getContainerWidth(widthGraph ?? window.width);
  // A slice that has grown has to stay within a narrow container too.
  const scale = Math.min(1, containerWidth / (2 * GROWTH * radius));

  // Without anything to share out, a plain disc stands where the slices would.
  const isEmpty = slices.every(({ value }) => value <= 0);
  // An empty list counts as empty here, and so does one whose values are all zero or negative. The
  // disc has no label, so it cannot be selected, and the legend still lists the real slices.
  const drawnSlices = isEmpty ? [{ value: 1, color: colors.placeholderTextColor }] : slices;

  // Slices are told apart by label, not by position. That is also why isSelected asks for a label
  // first: an unlabelled slice would otherwise match the empty label of NO_SELECTION.
  const handlePress = ({ label = '', value }: PieSlice) =>
    setSelectedItem((selected) =>
      isEmpty || selected.label === label ? NO_SELECTION : { label, value: `${value}` },
    );

  return (
    <View
      style={[
        styles.container,
        {
          width: containerWidth,
          minWidth: getContainerMinWidth(window.width),
          paddingTop: !donut && focusOnPress ? 35 : 0,
        },
        styleContainer,
      ]}
    >
      {!donut && focusOnPress && <LabelView selectedItem={selectedItem} />}
      <Slices
        slices={drawnSlices}
        isSelected={({ label }) =>
          focusOnPress && sectionAutoFocus && !!label && label === selectedItem.label
        }
        showGradient={showGradient}
        radius={radius * scale}
        hole={
          donut
            ? {
                radius: innerRadius * scale,
                color: colors.backgroundColor,
                content: focusOnPress && (
                  <LabelView
                    selectedItem={selectedItem}
                    innerRadius={innerRadius * scale}
                    isCentered
                  />
                ),
              }
            : undefined
        }
        onPress={handlePress}
      />
      <ChartTitle title={title} align />
      {legend && <ChartLegend dataSet={slices} />}
    </View>
  );
}

/**
 * Plain pies add 35 of padding at the top while focusOnPress is on, because the label there is
 * positioned absolutely and takes up no room of its own.
 */
const styles = StyleSheet.create({ container: { alignItems: 'center', margin: MARGIN } });
