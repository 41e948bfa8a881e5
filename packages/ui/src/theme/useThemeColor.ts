/*
 * Gives the active theme's colours, the same object until the theme changes.
 */
import type { ThemeColors } from './ThemeColors';
import { useTheme } from './useTheme';

export function useThemeColor(): ThemeColors {
  return useTheme().activeTheme.colors;
}
