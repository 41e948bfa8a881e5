import type { Theme, ThemeColorsConfig, WritingStyles, WritingTheme } from '@yav/ui';
import { useCallback, useEffect, useMemo, useState } from 'react';
import type { Module } from '../modules/Module';
import { mergeModuleModels } from '../modules/mergeModuleModels';
import { modulesProvider } from '../modules/modulesProvider';
import type { ScreenComponent } from '../screens/ScreenComponent';
import { ApiProviderConfig } from '../server/ApiProviderConfig';
import { RouterProvider } from '../server/RouterProvider';
import type { AppConfiguration } from '../session/AppConfiguration';
import { sessionStorage } from '../session/sessionStorage';
import type { Reducers } from '../store/StoreState';
import { authModule } from '../userArea/authModule';
import { ContextedApplication } from './ContextedApplication';
import { ContextsProvider } from './ContextsProvider';

type ApplicationProps = {
  /** As a function, it is called once the way in is drawn: until then nothing of them is run. */
  modules: Module[] | (() => Module[]);
  /** Menu key of the drawer's first route. */
  mainMenu: string;
  version: string;
  configuration?: AppConfiguration;
  additionalsReducers?: Reducers;
  themes?: Theme[];
  defaultTheme?: Theme;
  writingThemes?: WritingTheme[];
  defaultWritingTheme?: WritingTheme;
  showModulesSubtitle?: boolean;
  /** Shown in place of the core's own login screens. */
  customLoginPage?: ScreenComponent;
};

export function Application({
  modules: given,
  mainMenu,
  version,
  configuration = {},
  showModulesSubtitle = false,
  customLoginPage,
  ...contexts
}: ApplicationProps) {
  const [businessModules, setBusinessModules] = useState(Array.isArray(given) ? given : undefined);
  const modules = useMemo(() => [authModule, ...(businessModules ?? [])], [businessModules]);
  const loadModules = useCallback(() => {
    if (typeof given === 'function') setBusinessModules((loaded) => loaded ?? given());
  }, [given]);
  const { isDemoSession, demoSession } = configuration;

  RouterProvider.init({
    retrocompatibility: configuration.retrocompatibilityYAV6,
    routesDefinition: configuration.additionalRoutes,
  });
  ApiProviderConfig.allowConnectionBlock = configuration.allowInternetConnectionBlock ?? false;

  useEffect(() => {
    const moduleRegisters = modules.flatMap(({ moduleRegister }) => moduleRegister ?? []);
    modulesProvider.init(modules, moduleRegisters);
    // Before any login: its first requests already need the modules' field lists.
    mergeModuleModels(modules);
  }, [modules]);

  useEffect(() => {
    sessionStorage.init(isDemoSession, demoSession);
  }, [isDemoSession, demoSession]);

  return (
    <ContextsProvider
      {...contexts}
      modules={modules}
      defaultLanguage={configuration.defaultLanguage}
      defaultRequestLimit={configuration.defaultRequestLimit}
      themeColorsConfig={configuration.themeColorsConfig as ThemeColorsConfig}
      writingStylesConfig={configuration.writingStylesConfig as Partial<WritingStyles>}
      showModulesSubtitle={configuration.showModulesSubtitle ?? showModulesSubtitle}
    >
      <ContextedApplication
        modules={modules}
        mainMenu={mainMenu}
        version={version}
        customLoginPage={customLoginPage}
        configuration={configuration}
        onDrawn={loadModules}
      />
    </ContextsProvider>
  );
}
