/*
 * Turns raw datasets into what the chart components draw. For bars, the values of the datasets are
 * first grouped by label and then laid out flat again, group after group; for lines, the datasets
 * stay apart and become one series each. Both ways turn values into numbers and share one label
 * style, and both give an empty list when there are no datasets.
 */
import type { TextStyle } from 'react-native';
import type { ThemeColors } from '../theme/ThemeColors';
import { Chart } from './Chart';
import type { ChartDataset, ChartPoint } from './ChartPoint';
import type { BarItem, LinePoint, LineSeries } from './drawing/chartTypes';

type Datasets = ChartDataset[] | null | undefined;

const BAR_SPACE_IN_GROUP = 2;
const BAR_SPACE_AFTER_GROUP = 24;

/**
 * Just null and undefined become empty text; a label of 0 would stay "0".
 */
export const getLabelText = ({ label }: ChartPoint): string => `${label ?? ''}`;

/**
 * Text that is no number counts as 0, so that NaN never reaches the axis scale.
 */
const toNumber = (value: number | string): number => Number(value) || 0;

function getLabelStyle(
  rotateLabel: boolean,
  spacing: number | undefined,
  colors: ThemeColors,
  isBar = false,
): TextStyle {
  // An upright label is as wide as the given spacing. Without one the width stays undefined, and
  // AxisFrame then limits the label by the room it has.
  return {
    width: rotateLabel ? 60 : spacing,
    alignSelf: 'center',
    color: colors.secondaryColor_dark.background,
    top: (rotateLabel ? 10 : 0) + (isBar ? 2 : 0),
    left: 5,
    transform: rotateLabel ? [{ rotate: '45deg' }] : [],
    fontSize: 13,
  };
}

/** The values of all datasets by label, in the order in which the labels first appear. */
function mergeDataForGroupedBars(datasets: ChartDataset[]): Map<string, number[]> {
  // A Map keeps the order of insertion even for labels such as "2024", which a plain object would
  // sort as numbers.
  const groups = new Map<string, number[]>();

  for (const point of datasets.flat()) {
    const label = getLabelText(point);
    const value = toNumber(point.value);
    const values = groups.get(label);
    if (values == null) {
      groups.set(label, [value]);
    } else {
      values.push(value);
    }
  }

  return groups;
}

function transformToBarChartData(
  groups: Map<string, number[]>,
  labelTextStyle: TextStyle,
  colors: ThemeColors,
): BarItem[] {
  // The colour follows a value's place within its group, not its dataset: a label found in the
  // second dataset alone starts again at colour 0.
  return [...groups].flatMap(([title, values]) =>
    values.map((value, place) => ({
      value,
      // Only the first bar of a group carries the axis label; the title tells the others apart.
      label: place === 0 ? title : '',
      title,
      frontColor: Chart.getChartColor(place, colors).background,
      spacing: place === values.length - 1 ? BAR_SPACE_AFTER_GROUP : BAR_SPACE_IN_GROUP,
      labelTextStyle,
    })),
  );
}

export function initBarData(
  datasets: Datasets,
  rotateLabel: boolean,
  spacing: number | undefined,
  colors: ThemeColors,
): BarItem[] {
  if (!Array.isArray(datasets)) {
    return [];
  }

  return transformToBarChartData(
    mergeDataForGroupedBars(datasets),
    getLabelStyle(rotateLabel, spacing, colors, true),
    colors,
  );
}

export function addLabelTextStyleToDataset(
  datasets: ChartDataset[],
  rotateLabel: boolean,
  spacing: number | undefined,
  colors: ThemeColors,
): LinePoint[][] {
  const labelTextStyle = getLabelStyle(rotateLabel, spacing, colors);

  // The label and the value have to come after the spread, or the raw ones would replace them.
  return datasets.map((dataset) =>
    dataset.map((point) => ({
      ...point,
      label: getLabelText(point),
      value: toNumber(point.value),
      labelTextStyle,
    })),
  );
}

export function initLineData(
  datasets: Datasets,
  rotateLabel: boolean,
  spacing: number | undefined,
  colors: ThemeColors,
): LineSeries[] {
  if (!Array.isArray(datasets)) {
    return [];
  }

  // The mapping keeps order and length, so `index` still finds the source dataset, whose first
  // point may bring the colour.
  return addLabelTextStyleToDataset(datasets, rotateLabel, spacing, colors).map((data, index) => ({
    data,
    color: datasets[index][0]?.color ?? Chart.getChartColor(index, colors).background,
  }));
}
