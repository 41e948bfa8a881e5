import type { Color } from '../theme/Color';
import type { ThemeColors } from '../theme/ThemeColors';

export type ColorRepartition = Record<number, Color>;

const MIN_FILL_WIDTH = 14;

export const getPercent = (value: number, total: number, barWidth: number): number =>
  total === 0 || barWidth === 0 ? 0 : (value / total) * 100;

/** Width of the filled part: a stub stays visible however small the progress is. */
export const getFillWidth = (value: number, total: number, barWidth: number): number =>
  total === 0 || barWidth === 0
    ? 0
    : Math.min(barWidth, Math.max((value / total) * barWidth, MIN_FILL_WIDTH));

/** The colour of the highest threshold that the percentage has reached. */
export const getProgressColor = (
  percent: number,
  colors: ThemeColors,
  colorRepartition?: ColorRepartition,
): Color => {
  const thresholds: ColorRepartition =
    colorRepartition != null && Object.keys(colorRepartition).length > 0
      ? colorRepartition
      : {
          0: colors.errorColor,
          25: colors.cautionColor,
          50: colors.progressColor,
          75: colors.priorityColor,
          100: colors.successColor,
        };
  const reached = Object.keys(thresholds)
    .map(Number)
    .filter((threshold) => threshold <= percent);

  return reached.length > 0 ? thresholds[Math.max(...reached)] : colors.cautionColor;
};
