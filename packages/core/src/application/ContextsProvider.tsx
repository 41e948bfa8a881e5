import {
  ConfigProvider,
  OutsideAlerterProvider,
  type Theme,
  type ThemeColorsConfig,
  ThemeProvider,
  type WritingStyles,
  type WritingTheme,
  WritingThemeProvider,
} from '@yav/ui';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Provider } from 'react-redux';
import { Toast } from '../device/Toast';
import { HeaderBandProvider } from '../header/HeaderBandProvider';
import type { Module } from '../modules/Module';
import { requestBuilder } from '../server/RequestBuilder';
import { setAppVersion } from '../session/authSlice';
import type { Reducers } from '../store/StoreState';
import { configI18n } from '../translations/configI18n';
import { useTranslator } from '../translations/useTranslator';
import { configGlobalStore, createReducer } from './configGlobalStore';
import { mergeReducers, mergeTranslations } from './mergeModules';

type ContextsProviderProps = {
  modules: Module[];
  version: string;
  additionalsReducers?: Reducers;
  themes?: Theme[];
  defaultTheme?: Theme;
  writingThemes?: WritingTheme[];
  defaultWritingTheme?: WritingTheme;
  themeColorsConfig?: ThemeColorsConfig;
  writingStylesConfig?: Partial<WritingStyles>;
  defaultLanguage?: string;
  defaultRequestLimit?: number;
  showModulesSubtitle?: boolean;
  children?: ReactNode;
};

export function ContextsProvider({
  modules,
  version,
  additionalsReducers,
  themes,
  defaultTheme,
  writingThemes,
  defaultWritingTheme,
  themeColorsConfig,
  writingStylesConfig,
  defaultLanguage = 'en',
  defaultRequestLimit = 10,
  showModulesSubtitle = false,
  children,
}: ContextsProviderProps) {
  // Before anybody reads a text: texts that change are drawn at once, with all that waits to be.
  const [firstModules] = useState(() => {
    configI18n({ resources: mergeTranslations(modules), defaultLanguage });
    return modules;
  });
  const { t } = useTranslator();
  const [isLoading, setIsLoading] = useState(true);
  const reducers = useMemo(
    () => mergeReducers(modules, additionalsReducers),
    [modules, additionalsReducers],
  );
  const [firstReducers] = useState(reducers);
  const [store] = useState(() => {
    const newStore = configGlobalStore(reducers);
    newStore.dispatch(setAppVersion({ appVersion: version }));
    return newStore;
  });

  useEffect(() => {
    if (reducers !== firstReducers) store.replaceReducer(createReducer(reducers));
  }, [store, reducers, firstReducers]);

  useEffect(() => {
    if (modules !== firstModules) {
      configI18n({ resources: mergeTranslations(modules), defaultLanguage });
    }
  }, [modules, firstModules, defaultLanguage]);

  // The caller's effects prepare what its children read.
  useEffect(() => setIsLoading(false), []);

  useEffect(() => {
    requestBuilder.init(defaultRequestLimit);
  }, [defaultRequestLimit]);

  if (isLoading) return null;

  return (
    <Provider store={store} stabilityCheck="never" identityFunctionCheck="never">
      <OutsideAlerterProvider>
        <ThemeProvider
          themes={themes}
          defaultTheme={defaultTheme}
          themeColorsConfig={themeColorsConfig}
        >
          <WritingThemeProvider
            themes={writingThemes}
            defaultTheme={defaultWritingTheme}
            writingStylesConfig={writingStylesConfig}
          >
            <ConfigProvider
              showModulesSubtitle={showModulesSubtitle}
              popupOverlay={<Toast isInPopup />}
              translator={t}
            >
              <HeaderBandProvider>{children}</HeaderBandProvider>
            </ConfigProvider>
          </WritingThemeProvider>
        </ThemeProvider>
      </OutsideAlerterProvider>
    </Provider>
  );
}
