/*
 * Draws the first figures of a dashboard-like chart as pressable values: a single one large with
 * the chart's title below, several as rows under the title. Each figure hands its own point to
 * showDetails when pressed, and one shared popup tells the label, value and unit of the point
 * chosen last.
 */
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import type { Color } from '../theme/Color';
import type { ThemeColors } from '../theme/ThemeColors';
import { useThemeColor } from '../theme/useThemeColor';
import { hexToRgb } from '../utils/colors';
import type { Translator } from '../utils/texts';
import { ChartContainer } from './ChartContainer';
import type { ChartDataset, ChartPoint } from './ChartPoint';
import { ChartTitle } from './ChartTitle';
import { DetailsPopup } from './DetailsPopup';
import { IndicatorItem } from './IndicatorItem';
import { SimpleIndicator } from './SimpleIndicator';
import { useDetailsPopup } from './useDetailsPopup';

type IndicatorChartProps = {
  style?: StyleProp<ViewStyle>;
  widthGraph?: number;
  datasets?: ChartDataset | null;
  title?: string;
  hideCardBackground?: boolean;
  translator?: Translator;
};

/**
 * Builds the set of three colours that the figures expect from the single one a point may carry.
 * The light shade is the same colour at 0.6 opacity, which is why the point's colour has to be in
 * a form hexToRgb can read. A point without a colour takes the primary set of the theme.
 */
function getFigureColor(color: string | null | undefined, colors: ThemeColors): Color {
  return color == null
    ? colors.primaryColor
    : {
        background: color,
        background_light: `rgba(${hexToRgb(color)}, 0.6)`,
        foreground: colors.text,
      };
}

export function IndicatorChart({
  style,
  widthGraph,
  datasets,
  title,
  hideCardBackground = false,
  translator,
}: IndicatorChartProps) {
  const colors = useThemeColor();
  const window = useWindowDimensions();
  const { showDetails, popup } = useDetailsPopup();

  // Stands after the hooks, so that their order stays the same when data arrives later. An empty
  // list leaves out the frame and the title as well.
  if (!Array.isArray(datasets) || datasets.length === 0) {
    return null;
  }

  const getFigure = (point: ChartPoint) => ({
    icon: point.icon,
    value: point.value,
    unit: point.unit,
    title: point.title,
    color: getFigureColor(point.color, colors),
    // Passes on the point itself rather than the figure made from it, as the popup needs the
    // label, which the figure does not carry.
    onPress: () => showDetails(point),
  });

  return (
    <ChartContainer
      widthGraph={widthGraph ?? window.width}
      hideCardBackground={hideCardBackground}
      style={style}
    >
      {datasets.length === 1 ? (
        <>
          <SimpleIndicator {...getFigure(datasets[0])} />
          <ChartTitle title={title} align />
        </>
      ) : (
        <>
          <ChartTitle title={title} style={styles.title} />
          {datasets.map((point, index) => (
            <IndicatorItem key={index} {...getFigure(point)} />
          ))}
        </>
      )}
      <DetailsPopup {...popup} translator={translator} unit={popup.selectedItem?.unit} />
    </ChartContainer>
  );
}

const styles = StyleSheet.create({ title: { marginHorizontal: 24, marginBottom: 10 } });
