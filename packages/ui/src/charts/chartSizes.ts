export const MARGIN = 5;
const WIDE_WINDOW = 500;
const MIN_SPACING = 20;
const AXIS_WIDTH = 50;

export const getContainerWidth = (widthGraph: number): number => widthGraph - 2 * MARGIN;

export const getContainerMinWidth = (windowWidth: number): number =>
  windowWidth / (windowWidth > WIDE_WINDOW ? 4 : 2) - 2 * MARGIN;

/** What the chart component gets: its width, and the room around `count` bars or points. */
export function getChartSizes(widthGraph: number, count: number, givenSpacing?: number) {
  const containerWidth = getContainerWidth(widthGraph);
  const spacing =
    givenSpacing ?? (count > 0 ? Math.max(MIN_SPACING, containerWidth / count) : MIN_SPACING);

  return {
    width: containerWidth - AXIS_WIDTH,
    spacing,
    initialSpacing: spacing / 2,
    endSpacing: spacing,
  };
}
