import type { Color, ThemeColors } from '@yav/ui';

const isColor = (entry: Color | string): entry is Color => typeof entry === 'object';

/** The same place always gives the same colour. */
export function getRandomColor(themeColors: ThemeColors, index: number): Color {
  const colors = Object.values(themeColors).filter(isColor);
  return colors[index % colors.length];
}
