/*
 * Shows the charts with ordinary data and with data that is hard to draw: negative values, long
 * series, very large and very small numbers, numeric labels and no data at all. The series are
 * computed once when the module loads and without randomness, so the section draws the same
 * picture each time. The same series go to several chart types, which makes the types comparable.
 */
import { BarChart, Chart, ChartRender, Dashboard, PieChart } from '@yav/ui';
import { Example } from '../Example';
import { translator } from '../translator';

/**
 * February's value is a string on purpose of variety: the charts get numbers and numeric text in
 * one series.
 */
const year = [
  { label: 'January', value: 12 },
  { label: 'February', value: '18.50' },
  { label: 'March', value: 7 },
  { label: 'April', value: 22 },
];
/**
 * Has the same labels as `year`, so the two can be drawn side by side; the values are 10, 13, 16
 * and 19.
 */
const lastYear = year.map(({ label }, index) => ({ label, value: 10 + index * 3 }));
/**
 * The values are texts that are formatted already. One figure has an icon, the other a color.
 */
const figures = [
  { label: 'Real quantity', value: '1,250.00', unit: 'pcs', icon: 'box-seam' },
  { label: 'Reserved', value: '40.00', unit: 'pcs', color: '#FD7E14' },
];
/**
 * A sine wave, so gains and losses alternate: the first five values are 0, 33659, 36372, 5645 and
 * -30272.
 */
const balances = Array.from({ length: 14 }, (_, index) => ({
  label: `Week ${index + 1}`,
  value: Math.round(40_000 * Math.sin(index)),
}));
/**
 * The labels are numbers here, not texts. The values are -0, -12,500,000 and -25,000,000, none of
 * them above zero.
 */
const years = [2023, 2024, 2025].map((label, index) => ({ label, value: -12_500_000 * index }));
/**
 * 400 points between -0.0025 and 0.0025. A full wave takes about 126 points, so a little over
 * three are drawn.
 */
const days = Array.from({ length: 400 }, (_, index) => ({
  label: `Day ${index + 1}`,
  value: 0.0025 * Math.sin(index / 20),
}));
/**
 * Read from the library, so a chart type added there gets its sample without data here as well.
 */
const types = Object.values(Chart.chartType);

export function ChartSection() {
  return (
    <>
      <Example name="Dashboard">
        <Dashboard
          translator={translator}
          displayLastUpdate
          lastUpdate="03/05/2026 10:12"
          lineList={[
            {
              graphList: [
                { type: 'indicator', title: 'Stock', dataList: [figures] },
                { type: 'indicator', title: 'Deliveries', dataList: [figures.slice(0, 1)] },
              ],
            },
            { graphList: [{ type: 'bar', title: 'Sales', dataList: [year, lastYear] }] },
            { graphList: [{ type: 'line', title: 'Sales', dataList: [year, lastYear] }] },
            {
              graphList: [
                { type: 'pie', title: 'Sales', dataList: [year] },
                { type: 'donut', title: 'Sales', dataList: [year] },
              ],
            },
          ]}
        />
      </Example>
      <Example name="PieChart with its legend">
        <PieChart datasets={year} legend donut />
      </Example>
      <Example name="Losses, and more than fits">
        <ChartRender type="bar" dataList={[balances]} title="Balance" translator={translator} />
        <ChartRender type="line" dataList={[balances]} title="Balance" translator={translator} />
      </Example>
      <Example name="Numbers as labels, very large, very small and very many values">
        <ChartRender type="bar" dataList={[years]} translator={translator} />
        <ChartRender type="line" dataList={[days]} translator={translator} />
        <PieChart datasets={[{ label: 2024, value: 1 }]} showGradient />
      </Example>
      <Example name="Level labels">
        <BarChart
          datasets={[balances.slice(0, 5)]}
          rotateLabel={false}
          widthGraph={360}
          translator={translator}
        />
      </Example>
      <Example name="Horizontal BarChart">
        <BarChart datasets={[year, lastYear]} horizontal widthGraph={360} translator={translator} />
      </Example>
      <Example name="Charts without data">
        {types.map((type) => (
          <ChartRender key={type} type={type} title={`Empty ${type}`} translator={translator} />
        ))}
      </Example>
    </>
  );
}
