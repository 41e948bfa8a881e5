import { useMemo } from 'react';
import { blendColors, isReadable } from '../utils/colors';
import type { ThemeColors } from './ThemeColors';
import { useThemeColor } from './useThemeColor';

const STEP = 0.1;

function getPlaceholderColor({ placeholderTextColor, text, backgroundColor }: ThemeColors): string {
  let color = placeholderTextColor;
  for (let share = STEP; share < 1 && !isReadable(color, backgroundColor); share += STEP) {
    color = blendColors(text, placeholderTextColor, share);
  }
  return color;
}

/** The theme's colour of placeholders, as much darker as it takes to read it in a field. */
export function usePlaceholderColor(): string {
  const colors = useThemeColor();
  return useMemo(() => getPlaceholderColor(colors), [colors]);
}
