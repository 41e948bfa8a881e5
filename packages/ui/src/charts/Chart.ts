import type { Color } from '../theme/Color';
import type { ThemeColors } from '../theme/ThemeColors';

const chartType = {
  bar: 'bar',
  pie: 'pie',
  line: 'line',
  donut: 'donut',
  indicator: 'indicator',
} as const;

/** The theme's colours in their order, round and round; its plain texts are no chart colours. */
function getChartColor(index: number, colors: ThemeColors): Color {
  const palette = Object.values(colors).filter((entry) => typeof entry !== 'string') as Color[];

  return palette[index % palette.length];
}

export const Chart = { chartType, getChartColor };
