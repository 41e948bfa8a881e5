/*
 * Describes what the data functions hand to the drawing components: values are already numbers
 * here, and colours and label styles are settled, so drawing needs no theme.
 */
import type { TextStyle } from 'react-native';

export type BarItem = {
  value: number;
  label: string;
  title: string;
  frontColor: string;
  /** The room after the bar. */
  spacing: number;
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
  initialSpacing: number;
  endSpacing: number;
};
