import type { ChartDataset } from '@yav/ui';
import {
  type ChartDefinition,
  type ChartSearchField,
  type ChartValues,
  fetchActionView,
  fetchChartDataset,
  fetchTypeChart,
  getChartParameter,
} from './chartApi';
import { transformData } from './transformData';

type LoadedChart = {
  title: string;
  type: string;
  datasets: ChartDataset[];
  search: ChartSearchField[];
  /** What the search form starts with. */
  parameters: ChartValues;
};

export const NO_VALUES: ChartValues = {};
export const NO_POINTS: ChartDataset[] = [[]];
export const EMPTY_CHART: LoadedChart = {
  title: '',
  type: '',
  datasets: NO_POINTS,
  search: [],
  parameters: NO_VALUES,
};

type Source = { chartName: string; context: ChartValues };

const readParameters = async ({ onInit }: ChartDefinition, { chartName, context }: Source) =>
  onInit ? getChartParameter({ action: onInit, chartName, context }) : NO_VALUES;

/** Reads the definition of a chart and the points that the given values of its search form ask for. */
export async function loadChart(
  actionViewName: string,
  formValues: ChartValues,
): Promise<LoadedChart> {
  const source = await fetchActionView({ actionViewName });
  const definition = await fetchTypeChart(source);
  const search = definition.search ?? [];
  let parameters = NO_VALUES;

  // Without its points a chart still has a form, in which the user can ask for something else.
  try {
    parameters = await readParameters(definition, source);
    const rows = await fetchChartDataset({
      ...source,
      parameter: { ...parameters, ...formValues },
    });
    const { type } = definition.series[0];
    const datasets = transformData(rows);
    return { title: definition.title ?? '', type, datasets, search, parameters };
  } catch {
    return { ...EMPTY_CHART, search, parameters };
  }
}
