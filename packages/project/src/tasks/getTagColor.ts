import type { Color, ThemeColors } from '@yav/ui';

/** Tags name one of the theme's colours; the caller has one for those that don't. */
export function getTagColor(colors: ThemeColors, name?: string | null): Color | undefined {
  const color = colors[name as keyof ThemeColors];
  return typeof color === 'object' ? color : undefined;
}
