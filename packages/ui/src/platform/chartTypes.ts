/*
 * Holds the props and data shapes that bar, line and pie charts are drawn from. Bars and lines
 * share their sizes and axis colour; a press hands back the item, point or slice.
 */
import type { ReactElement } from 'react';
import type { TextStyle } from 'react-native';

export type BarItem = {
  value: number;
  label: string;
  title: string;
  frontColor: string;
  /**
   * Counts towards the gaps that are taken off the width before the bars share the rest.
   */
  spacing: number;
  /**
   * A width in here is also taken as the label's width when it is centred under its bar.
   */
  labelTextStyle: TextStyle;
};

export type LinePoint = {
  value: number;
  label?: string;
  title?: string;
  labelTextStyle: TextStyle;
};

export type LineSeries = { data: LinePoint[]; color: string };

export type PieSlice = { value: number; label?: string; color: string };

export type AxisChartSizes = {
  width: number;
  spacing: number;
  /**
   * Capped at a quarter of the width when drawn: at a width of 200, 80 becomes 50.
   */
  initialSpacing: number;
  endSpacing: number;
};

type AxisChartProps = AxisChartSizes & { axisColor: string };

export type BarsProps = AxisChartProps & {
  items: BarItem[];
  horizontal: boolean;
  onPress: (item: BarItem) => void;
};

export type LinesProps = AxisChartProps & {
  series: LineSeries[];
  backgroundColor?: string;
  onPress: (point: LinePoint) => void;
};

export type SlicesProps = {
  slices: PieSlice[];
  donut: boolean;
  showGradient: boolean;
  sectionAutoFocus: boolean;
  focusOnPress: boolean;
  radius: number;
  innerRadius: number;
  holeColor: string;
  textColor: string;
  centerLabel?: () => ReactElement | null;
  onPress: (slice: PieSlice) => void;
};
