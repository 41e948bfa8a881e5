/*
 * Chooses the chart for a type given as text and hands it the data in the shape it takes. Bar and
 * line charts get the whole list of datasets, while pie, donut and indicator use the first one. An
 * unknown or missing type draws nothing.
 */
import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Translator } from '../utils/texts';
import { BarChart } from './BarChart';
import { Chart } from './Chart';
import type { ChartDataset } from './ChartPoint';
import { getLabelText } from './chartData';
import { IndicatorChart } from './IndicatorChart';
import { LineChart } from './LineChart';
import { PieChart } from './PieChart';

type ChartRenderProps = {
  dataList?: ChartDataset[] | null;
  title?: string;
  type?: string;
  widthGraph?: number;
  hideCardBackground?: boolean;
  translator?: Translator;
};

export function ChartRender({
  dataList,
  title,
  type,
  widthGraph,
  hideCardBackground = false,
  translator,
}: ChartRenderProps) {
  const window = useWindowDimensions();
  // The full window is the default for all types, so the smaller default width of BarChart does
  // not apply to bars drawn from here.
  const width = widthGraph ?? window.width;
  const firstDataset = dataList?.[0];
  // An indicator shows the title of a point, not its label, so the label text is copied there: a
  // point labelled 'Stock' is drawn with the title 'Stock'. The spread makes new points and leaves
  // the caller's data unchanged.
  const figures = useMemo(
    () => firstDataset?.map((point) => ({ ...point, title: getLabelText(point) })),
    [firstDataset],
  );
  const common = { title, widthGraph: width, hideCardBackground, translator };

  switch (type) {
    case Chart.chartType.bar:
      return <BarChart {...common} datasets={dataList} />;
    case Chart.chartType.line:
      return <LineChart {...common} datasets={dataList} />;
    case Chart.chartType.pie:
    case Chart.chartType.donut:
      return (
        <PieChart
          datasets={firstDataset}
          title={title}
          widthGraph={width}
          donut={type === Chart.chartType.donut}
        />
      );
    case Chart.chartType.indicator:
      return <IndicatorChart {...common} datasets={figures} />;
    default:
      return null;
  }
}
