/*
 * Checks which graphs a line draws and how wide they get.
 */
import { getDrawnGraphs, getGraphWidth } from './dashboardLayout';

test('at most four graphs that have data are drawn', () => {
  const full = { dataList: [[{ value: 1 }]] };
  // The empty dataset and the graph without any fall out, then the five full ones are cut to four.
  expect(getDrawnGraphs([{ dataList: [[]] }, {}, full, full, full, full, full])).toHaveLength(4);
});

test.each([
  [undefined, 4, 1000, 250],
  [undefined, 3, 400, 200],
  [undefined, 1, 400, 400],
  [undefined, 2, 500, 250],
  [300, 1, 400, 300],
])('chart width %p, %d graphs, window %d', (chartWidth, count, window, width) => {
  expect(getGraphWidth(chartWidth, count, window)).toBe(width);
});
