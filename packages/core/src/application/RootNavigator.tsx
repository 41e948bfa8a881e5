import { type LazilyLoaded, Screen } from '@yav/ui';
import { type ReactElement, useCallback, useEffect, useMemo, useState } from 'react';
import { useHeaderRegisters } from '../header/useHeaderRegisters';
import type { Module, ModuleScreens } from '../modules/Module';
import { useModules } from '../modules/useModules';
import { lazyScreen } from '../screens/lazyScreen';
import type { ScreenComponent } from '../screens/ScreenComponent';
import type { NavigatorConfiguration } from '../session/AppConfiguration';
import { LoginScreen } from '../session/LoginScreen';
import { SessionManagementScreen } from '../session/SessionManagementScreen';
import { useSelector } from '../store/useSelector';
import { AppSettings } from './AppSettings';
import { createSwitchNavigator } from './createSwitchNavigator';
import { SessionStore } from './SessionStore';
import { useConnectivityBand } from './useConnectivityBand';
import { useRestoredConfig } from './useRestoredConfig';
import { useSessionWatch } from './useSessionWatch';

const Navigator = lazyScreen(() => import('../drawer/Navigator'), 'Navigator');

const Switch = createSwitchNavigator();

export type RootNavigatorProps = {
  modules: Module[];
  mainMenu: string;
  configuration?: NavigatorConfiguration;
  customLoginPage?: ScreenComponent;
  onRefresh: () => void;
  /** The main navigator starts afresh, with its fetches, whenever this grows. */
  refreshCount: number;
  /** False while further modules are being loaded: the app opens with all of them. */
  isComplete?: boolean;
  /** Called when the user sees the way in, or the app itself. */
  onDrawn?: () => void;
};

function getWayIn(
  enableConnectionSessions?: boolean,
  customLoginPage?: ScreenComponent,
): { name: string; component: ScreenComponent } {
  if (customLoginPage) return { name: 'CustomLoginPage', component: customLoginPage };
  if (enableConnectionSessions !== true) return { name: 'LoginScreen', component: LoginScreen };
  return { name: 'SessionManagementScreen', component: SessionManagementScreen };
}

/** Loads what follows the login while the user types the password, once the way in is drawn. */
function usePreloading(isDrawn: boolean, modules: Module[], mainMenu: string) {
  useEffect(() => {
    if (!isDrawn) return;
    const name = modules.map(({ menus }) => menus?.[mainMenu]?.screen).find(Boolean);
    const screens: ModuleScreens = Object.assign({}, ...modules.map((module) => module.screens));
    const firstScreen = name && screens[name]?.component;
    const components = [Navigator, firstScreen as Partial<LazilyLoaded<object>> | undefined];
    // What fails here is loaded when it is needed.
    for (const component of components) component?.preload?.().catch(() => {});
  }, [isDrawn, modules, mainMenu]);
}

/**
 * The modules' header hooks follow many records. They live in a component of their own, so that
 * a record that arrives doesn't draw the navigator again. They run logged out, too: only so can they
 * withdraw what belongs to the session that has ended.
 */
function HeaderRegisters({ hooks }: { hooks: (() => void)[] }) {
  useHeaderRegisters(hooks);

  return null;
}

/** Follows the registry: it names modules whose slices the store has. */
function ModuleHeaders() {
  const { modules } = useModules();
  const hooks = useMemo(
    () => modules.flatMap(({ models }) => models?.headerRegisters ?? []),
    [modules],
  );

  return <HeaderRegisters key={hooks.length} hooks={hooks} />;
}

function DrawnScreen({ onDrawn, children }: { onDrawn: () => void; children: ReactElement }) {
  useEffect(() => {
    // The frame goes to the screen after this callback, and on a slow phone not at once. Nothing of
    // it is withdrawn: a quick login needs what this starts.
    requestAnimationFrame(() => setTimeout(onDrawn, 100));
  }, [onDrawn]);

  return children;
}

/** Shows the app to a logged user and the way in to everybody else. */
export function RootNavigator({
  modules,
  mainMenu,
  configuration,
  customLoginPage,
  onRefresh,
  refreshCount,
  isComplete = true,
  onDrawn,
}: RootNavigatorProps) {
  const logged = useSelector((state) => state.auth.logged);
  useRestoredConfig();
  useConnectivityBand();
  useSessionWatch();

  const [isDrawn, setIsDrawn] = useState(false);
  const handleDrawn = useCallback(() => {
    setIsDrawn(true);
    onDrawn?.();
  }, [onDrawn]);
  usePreloading(isDrawn, modules, mainMenu);

  const wayIn = getWayIn(configuration?.enableConnectionSessions, customLoginPage);

  return (
    <>
      <AppSettings />
      <ModuleHeaders />
      <Switch.Navigator
        screenLayout={({ children }: { children: ReactElement }) => (
          <DrawnScreen onDrawn={handleDrawn}>{children}</DrawnScreen>
        )}
      >
        {logged && !isComplete && (
          <Switch.Screen name="LoadingScreen">{() => <Screen loading />}</Switch.Screen>
        )}
        {logged && isComplete && (
          <Switch.Screen name="AppNavigator">
            {() => (
              <SessionStore>
                <Navigator
                  key={refreshCount}
                  mainMenu={mainMenu}
                  onRefresh={onRefresh}
                  versionCheckConfig={configuration?.versionCheckConfig}
                />
              </SessionStore>
            )}
          </Switch.Screen>
        )}
        {!logged && (
          <Switch.Screen
            name={wayIn.name}
            component={wayIn.component}
            initialParams={{
              testInstanceConfig: configuration?.testInstanceConfig,
              releaseInstanceConfig: configuration?.releaseInstanceConfig,
              logoFile: configuration?.logoFile,
            }}
          />
        )}
      </Switch.Navigator>
    </>
  );
}
