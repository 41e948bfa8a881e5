import type { ThemeColors } from './ThemeColors';

/** Styles with colours of the theme, made once for a theme and not by each element. */
export function rememberForTheme<Styles>(getStyles: (colors: ThemeColors) => Styles) {
  const made = new WeakMap<ThemeColors, Styles>();
  return (colors: ThemeColors): Styles => {
    const styles = made.get(colors) ?? getStyles(colors);
    made.set(colors, styles);
    return styles;
  };
}
