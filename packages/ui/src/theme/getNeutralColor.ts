import type { Color } from './Color';
import type { ThemeColors } from './ThemeColors';

/** The entry's border colour round a body in the theme's own background and text colours. */
export const getNeutralColor = (color: Color, colors: ThemeColors): Color => ({
  background: color.background,
  background_light: colors.backgroundColor,
  foreground: colors.text,
});
