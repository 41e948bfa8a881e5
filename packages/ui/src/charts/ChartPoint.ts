export type ChartPoint = {
  label?: string;
  /** Decimals may arrive as text; a figure of an indicator may be a text on purpose. */
  value: number | string;
  color?: string | null;
  title?: string;
  icon?: string;
  unit?: string;
};

export type ChartDataset = ChartPoint[];
