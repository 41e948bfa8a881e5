/*
 * Checks how datasets become bars and line series, and how widths and spacings are worked out. The
 * functions are called directly with the colours of one theme, so nothing is rendered.
 */
import { purpleTheme } from '../theme/themes';
import { Chart } from './Chart';
import { initBarData, initLineData } from './chartData';
import { getChartSizes, getContainerMinWidth } from './chartSizes';

const { colors } = purpleTheme;

test('the palette goes round after the theme colours', () => {
  expect(Chart.getChartColor(0, colors)).toBe(colors.primaryColor);
  expect(Chart.getChartColor(34, colors)).toBe(colors.primaryColor);
});

test('bars are grouped by label', () => {
  const bars = initBarData(
    [
      [
        { label: 'A', value: 1 },
        { label: 'B', value: '2.00' },
      ],
      [
        { label: 'B', value: 3 },
        { label: 'C', value: 4 },
      ],
    ],
    true,
    undefined,
    colors,
  );

  // "B" is in both datasets: its bars stand 2 apart, and 24 follows the last one. The text '2.00'
  // has become the number 2.
  expect(bars.map(({ label, value, spacing }) => [label, value, spacing])).toEqual([
    ['A', 1, 24],
    ['B', 2, 2],
    ['', 3, 24],
    ['C', 4, 24],
  ]);
  expect(bars[2].title).toBe('B');
  expect(bars[2].frontColor).toBe(colors.secondaryColor.background);
});

test('a line takes the colour of its first point, else one of the palette', () => {
  const series = initLineData(
    [[{ value: 1 }], [{ value: 2, color: '#FF0000' }], []],
    true,
    undefined,
    colors,
  );
  // The third dataset is empty and still takes palette colour 2: the index counts datasets,
  // including those that bring their own colour.
  expect(series.map(({ color }) => color)).toEqual([
    colors.primaryColor.background,
    '#FF0000',
    colors.secondaryColor_dark.background,
  ]);
});

test('without datasets there is nothing to draw', () => {
  expect(initBarData(undefined, true, undefined, colors)).toEqual([]);
  expect(initLineData(undefined, true, undefined, colors)).toEqual([]);
});

// Of 300, the margins leave 290: eight bars get 290 / 8 = 36.25, while a hundred would get 2.9 and
// are held at 20.
test.each([
  ['eight bars', 8, undefined, 36.25],
  ['many bars', 100, undefined, 20],
  ['no bars', 0, undefined, 20],
  ['a given spacing', 8, 12, 12],
])('spacing of %s', (_, count, given, spacing) => {
  expect(getChartSizes(300, count, given)).toEqual({
    width: 240,
    spacing,
    initialSpacing: spacing / 2,
    endSpacing: spacing,
  });
});

// 500 itself still counts as narrow: 500 / 2 - 10 = 240, but 501 / 4 - 10 = 115.25.
test('a wide window has room for four charts in a row', () => {
  expect(getContainerMinWidth(500)).toBe(240);
  expect(getContainerMinWidth(501)).toBe(115.25);
});
