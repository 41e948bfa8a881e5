export type ChartPoint = {
  /** Named by what a server groups by: a year is a number, and records without a value have none. */
  label?: string | number | null;
  /** Decimals may arrive as text; a figure of an indicator may be a text on purpose. */
  value: number | string;
  color?: string | null;
  title?: string;
  icon?: string;
  unit?: string;
};

export type ChartDataset = ChartPoint[];
