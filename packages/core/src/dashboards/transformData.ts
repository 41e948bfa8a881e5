import type { ChartDataset } from '@yav/ui';
import type { ChartValues } from './chartApi';

const isNumeric = (value: unknown) => !Number.isNaN(Number.parseFloat(String(value)));

/** Finds in the first row which fields name and measure the points of a chart. */
export function getAxesKeys([firstRow]: ChartValues[]): { valueKey: string; labelKey: string } {
  const keys = Object.keys(firstRow ?? {});
  const valueKey = keys.find((key) => isNumeric(firstRow[key]));
  const labelKey = keys.find((key) => key !== valueKey);
  if (valueKey === undefined || labelKey === undefined) {
    throw new Error("Couldn't find appropriate keys for value and label in data.");
  }
  return { valueKey, labelKey };
}

/** The rows of a chart service as the one dataset of a chart. */
export function transformData(rows: unknown): ChartDataset[] {
  if (!Array.isArray(rows) || rows.length === 0) return [[]];

  const { valueKey, labelKey } = getAxesKeys(rows);
  return [
    rows.map((row) => ({
      label: row[labelKey],
      value: Number.parseFloat(row[valueKey]) || 0,
    })),
  ];
}
