/*
 * Picks the graphs that a dashboard line draws and works out the width of each.
 */
import type { DashboardGraph } from './Dashboard';

export const Max_Number_Graph_Line = 4;
const NARROW_WINDOW = 500;

export function getDrawnGraphs(graphList?: DashboardGraph[] | null): DashboardGraph[] {
  return (graphList ?? [])
    .filter(({ customChart, dataList }) => customChart != null || !!dataList?.[0]?.length)
    .slice(0, Max_Number_Graph_Line);
}

export function getGraphWidth(
  chartWidth: number | undefined,
  count: number,
  windowWidth: number,
): number {
  if (chartWidth) {
    return chartWidth;
  }
  if (count === 1) {
    return windowWidth;
  }
  // Below 500 a graph takes half the window and the line wraps: 400 gives 200 even for four
  // graphs, while 1000 gives them 250.
  return windowWidth / (windowWidth < NARROW_WINDOW ? 2 : count);
}
