import type { Theme, ThemeColorsConfig, WritingStyles, WritingTheme } from '@yav/ui';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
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
  /** As a function, it loads them once the way in is drawn: until then they cost nothing. */
  modules: Module[] | (() => Promise<Module[]>);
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

const RETRY_MS = 3000;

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
  const areModulesAsked = useRef(false);
  const loadModules = useCallback(async () => {
    if (typeof given !== 'function' || areModulesAsked.current) return;
    areModulesAsked.current = true;
    try {
      setBusinessModules(await given());
    } catch {
      // A browser without network.
      areModulesAsked.current = false;
      setTimeout(loadModules, RETRY_MS);
    }
  }, [given]);
  const { isDemoSession, demoSession } = configuration;

  RouterProvider.init({
    retrocompatibility: configuration.retrocompatibilityYAV6,
    routesDefinition: configuration.additionalRoutes,
  });
  ApiProviderConfig.allowConnectionBlock = configuration.allowInternetConnectionBlock ?? false;

  useEffect(() => {
    const moduleRegisters = modules.flatMap(({ moduleRegister }) => moduleRegister ?? []);
    // A quick login has added the server's own menus before the business modules were there.
    const added = modulesProvider
      .getModules()
      .filter(({ name }) => !modules.some((module) => module.name === name));
    modulesProvider.init([...modules, ...added], moduleRegisters);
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
      version={version}
      defaultLanguage={configuration.defaultLanguage}
      defaultRequestLimit={configuration.defaultRequestLimit}
      themeColorsConfig={configuration.themeColorsConfig as ThemeColorsConfig}
      writingStylesConfig={configuration.writingStylesConfig as Partial<WritingStyles>}
      showModulesSubtitle={configuration.showModulesSubtitle ?? showModulesSubtitle}
    >
      <ContextedApplication
        modules={modules}
        mainMenu={mainMenu}
        customLoginPage={customLoginPage}
        configuration={configuration}
        isComplete={businessModules !== undefined}
        onDrawn={loadModules}
      />
    </ContextsProvider>
  );
}
