import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import {
  getActiveWritingTheme,
  type WritingStyle,
  type WritingStyles,
  type WritingTheme,
  writingDefaultTheme,
} from './writingThemes';

export type WritingType = 'title' | 'subtitle' | 'important' | 'details';

type WritingThemeState = {
  activeWritingTheme: WritingTheme;
  writingThemes: WritingTheme[];
  changeWritingTheme: (key: string) => void;
};

const WritingThemeContext = createContext<WritingThemeState>({
  activeWritingTheme: writingDefaultTheme,
  writingThemes: [writingDefaultTheme],
  changeWritingTheme: () => {
    throw new Error('WritingThemeProvider should be mounted to change theme');
  },
});

export type WritingThemeProviderProps = {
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
      changeWritingTheme: (key: string) =>
        setActiveWritingTheme(
          (active) => writingThemes.find((theme) => theme.key === key) ?? active,
        ),
    }),
    [activeWritingTheme, writingThemes],
  );

  return <WritingThemeContext.Provider value={state}>{children}</WritingThemeContext.Provider>;
}

export function useWritingTheme(): WritingThemeState {
  return useContext(WritingThemeContext);
}

export function useWritingStyle(): WritingStyles {
  return useWritingTheme().activeWritingTheme.style;
}

/** The font of a writing type; the default size alone for any other type. */
export function useWritingType(
  writingType?: WritingType | (string & {}) | null,
): Pick<WritingStyle, 'fontSize'> & Partial<WritingStyle> {
  const style = useWritingStyle();
  return useMemo(() => {
    switch (writingType) {
      case 'title':
        return style.title;
      case 'subtitle':
        return style.subTitle;
      case 'important':
        return style.textImportant;
      case 'details':
        return style.textDetails;
      default:
        return { fontSize: style.defaultSize };
    }
  }, [style, writingType]);
}
