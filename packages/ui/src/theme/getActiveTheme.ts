import { deepCopy } from '../utils/lists';
import type { Theme } from './Theme';
import type { ThemeColors } from './ThemeColors';

export type ThemeColorsConfig = Partial<ThemeColors> & Record<string, unknown>;

/** A copy of the theme, with the colours of the app's configuration in place of its own. */
export function getActiveTheme(theme: Theme, themeColorsConfig?: ThemeColorsConfig): Theme {
  const copy = deepCopy(theme);
  Object.assign(copy.colors, themeColorsConfig);
  return copy;
}
