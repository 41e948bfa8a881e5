/*
 * Holds which theme is active and hands it to the components below through a context, together
 * with the functions that change it. The themes are prepared on the first render as ready choices,
 * and a change only swaps one choice for another. Without a provider the context still gives the
 * purple theme, but its functions throw.
 */
import { createContext, type ReactNode, useMemo, useState } from 'react';
import { getActiveTheme, type ThemeColorsConfig } from './getActiveTheme';
import type { Theme } from './Theme';
import { colorBlindTheme, lightTheme, purpleTheme } from './themes';

export type ThemeState = {
  activeTheme: Theme;
  isColorBlind: boolean;
  themes: Theme[];
  changeTheme: (key: string) => void;
  activateColorBlind: () => void;
  desactivateColorBlind: () => void;
};

const refuse = (message: string) => () => {
  throw new Error(message);
};

export const ThemeContext = createContext<ThemeState>({
  activeTheme: purpleTheme,
  isColorBlind: false,
  themes: [lightTheme, purpleTheme],
  changeTheme: refuse('ThemeProvider should be mounted to change theme'),
  activateColorBlind: refuse('ThemeProvider should be mounted to activate color blind'),
  desactivateColorBlind: refuse('ThemeProvider should be mounted to desactivate color blind'),
});

export type ThemeProviderProps = {
  themes?: Theme[];
  /**
   * Sets the start alone: changeTheme can come back to it only if it is also among the offered
   * themes.
   */
  defaultTheme?: Theme;
  themeColorsConfig?: ThemeColorsConfig;
  children?: ReactNode;
};

type Choice = { activeTheme: Theme; isColorBlind: boolean };

// The configured colours are laid over every theme once: they hold whichever the user picks, and
// a theme keeps its record while it is active.
function buildChoices({ themes = [], defaultTheme, themeColorsConfig }: ThemeProviderProps) {
  // The comparison needs the given theme itself, since activeTheme holds a copy, which is another
  // object.
  const toChoice = (theme: Theme): Choice => ({
    activeTheme: getActiveTheme(theme, themeColorsConfig),
    isColorBlind: theme === colorBlindTheme,
  });
  return {
    start: toChoice(defaultTheme ?? purpleTheme),
    offered: [lightTheme, purpleTheme, ...themes].map(toChoice),
    colorBlind: toChoice(colorBlindTheme),
    purple: toChoice(purpleTheme),
  };
}

export function ThemeProvider({ children, ...config }: ThemeProviderProps) {
  // Built on the first render only, so later changes of the props have no effect.
  const [choices] = useState(() => buildChoices(config));
  const [choice, setChoice] = useState(choices.start);

  const fixed = useMemo(
    () => ({
      themes: choices.offered.map(({ activeTheme }) => activeTheme),
      changeTheme: (key: string) => {
        // The first match wins, so the built-in themes go before added ones with the same key. An
        // unknown key changes nothing.
        const wanted = choices.offered.find(({ activeTheme }) => activeTheme.key === key);
        if (wanted != null) {
          setChoice(wanted);
        }
      },
      activateColorBlind: () => setChoice(choices.colorBlind),
      desactivateColorBlind: () => setChoice(choices.purple),
    }),
    [choices],
  );
  // Keeps its identity until the choice changes, so a redraw of the parent alone doesn't redraw
  // the context's readers.
  const state = useMemo(() => ({ ...choice, ...fixed }), [choice, fixed]);

  return <ThemeContext.Provider value={state}>{children}</ThemeContext.Provider>;
}
