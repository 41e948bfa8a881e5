/*
 * Holds the active set of fonts and the sets that can be chosen, and shares both through a
 * context. Themes and configured styles are merged on the first render, so later changes of those
 * props have no effect. Without a provider the default fonts can be read, but a change throws.
 */
import { createContext, type ReactNode, useMemo, useState } from 'react';
import {
  getActiveWritingTheme,
  type WritingStyles,
  type WritingTheme,
  writingDefaultTheme,
} from './writingThemes';

type WritingThemeState = {
  activeWritingTheme: WritingTheme;
  writingThemes: WritingTheme[];
  changeWritingTheme: (key: string) => void;
};

export const WritingThemeContext = createContext<WritingThemeState>({
  activeWritingTheme: writingDefaultTheme,
  writingThemes: [writingDefaultTheme],
  changeWritingTheme: () => {
    throw new Error('WritingThemeProvider should be mounted to change theme');
  },
});

type WritingThemeProviderProps = {
  themes?: WritingTheme[];
  defaultTheme?: WritingTheme;
  writingStylesConfig?: Partial<WritingStyles>;
  children?: ReactNode;
};

export function WritingThemeProvider({
  themes = [],
  defaultTheme = writingDefaultTheme,
  writingStylesConfig,
  children,
}: WritingThemeProviderProps) {
  // This copy is made apart from the ones in writingThemes, so the active theme has to be found in
  // the list by its key, not by identity.
  const [activeWritingTheme, setActiveWritingTheme] = useState(() =>
    getActiveWritingTheme(defaultTheme, writingStylesConfig),
  );
  // As with the colours, the configured styles hold for every theme that can be chosen.
  const [writingThemes] = useState(() =>
    [writingDefaultTheme, ...themes].map((theme) =>
      getActiveWritingTheme(theme, writingStylesConfig),
    ),
  );
  const state = useMemo(
    () => ({
      activeWritingTheme,
      writingThemes,
      // An unknown key gives back the active theme, and React then keeps the state as it is.
      changeWritingTheme: (key: string) =>
        setActiveWritingTheme(
          (active) => writingThemes.find((theme) => theme.key === key) ?? active,
        ),
    }),
    [activeWritingTheme, writingThemes],
  );

  return <WritingThemeContext.Provider value={state}>{children}</WritingThemeContext.Provider>;
}
