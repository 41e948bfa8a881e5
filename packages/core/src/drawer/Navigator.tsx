import { createDrawerNavigator } from '@react-navigation/drawer';
import { useThemeColor } from '@yav/ui';
import { useEffect, useMemo, useState } from 'react';
import { Dimensions } from 'react-native';
import { getDefaultModule } from '../menus/getDefaultModule';
import { getMenuMap } from '../menus/getMenuMap';
import { getMenuRoutes } from '../menus/getMenuRoutes';
import { getMenuTitle } from '../menus/getMenuTitle';
import { processModules } from '../menus/processModules';
import type { Module, ModuleScreen } from '../modules/Module';
import { useModulesInitialisation } from '../modules/useModulesInitialisation';
import { coreScreens } from '../recordTools/coreScreens';
import type { AppConfiguration } from '../session/AppConfiguration';
import { useSelector } from '../store/useSelector';
import { activeScreenProvider } from '../toolbox/activeScreenProvider';
import { useTranslator } from '../translations/useTranslator';
import { navigationInformations } from '../userArea/navigationInformations';
import { DrawerContent } from './DrawerContent';
import { MenuStack } from './MenuStack';
import { ModuleNavigatorContext } from './ModuleNavigatorContext';
import { ScreensContext } from './ScreensContext';
import { Stack } from './Stack';
import { useStartFetches } from './useStartFetches';

const Drawer = createDrawerNavigator();

type NavigatorProps = {
  /** The key of the menu that is shown first. */
  mainMenu: string;
  /** Makes the root create this navigator anew. */
  onRefresh: () => void;
  versionCheckConfig?: AppConfiguration['versionCheckConfig'];
};

function getDrawerWidth() {
  const { width } = Dimensions.get('window');
  return width * (width >= 768 ? 0.5 : 0.8);
}

function useProcessedModules(modules: Module[]) {
  const appConfig = useSelector((state) => state.appConfig);
  const metaModules = useSelector(({ metaModule }) =>
    metaModule.loading && metaModule.metaModules.length === 0 ? 'awaited' : metaModule.metaModules,
  );
  const processedModules = useMemo(
    () => processModules(modules, appConfig, metaModules),
    [modules, appConfig, metaModules],
  );

  useEffect(() => activeScreenProvider.registerScreenTools(processedModules), [processedModules]);
  return processedModules;
}

/** The screens of all modules, also of those that are switched off: others may open them by key. */
function useScreens(modules: Module[]) {
  const content = useMemo(() => {
    const screens: Record<string, ModuleScreen> = Object.assign(
      {},
      coreScreens,
      ...modules.map((module) => module.screens),
    );
    const stackScreens = Object.entries(screens).map(([key, { component }]) => (
      <Stack.Screen key={key} name={key} component={component} />
    ));
    return { screens, stackScreens };
  }, [modules]);

  useEffect(() => navigationInformations.registerScreens(content.screens), [content]);
  return content;
}

function useMenuRoutes(processedModules: Module[]) {
  const menus = useMemo(() => getMenuMap(processedModules), [processedModules]);

  useEffect(() => navigationInformations.registerMenus(menus), [menus]);
  return useMemo(() => getMenuRoutes(menus), [menus]);
}

/** The frame of everything after the login: the drawer, and a stack of screens for each menu. */
export function Navigator({ mainMenu, onRefresh, versionCheckConfig }: NavigatorProps) {
  const { modules } = useModulesInitialisation();
  const processedModules = useProcessedModules(modules);
  const screens = useScreens(modules);
  const menuRoutes = useMenuRoutes(processedModules);
  useStartFetches(modules);

  const I18n = useTranslator();
  const { backgroundColor } = useThemeColor();
  const [drawerWidth] = useState(getDrawerWidth);
  const [chosenModule, setChosenModule] = useState<string>();
  const activeModule =
    processedModules.find(({ name }) => name === chosenModule) ??
    getDefaultModule(processedModules, mainMenu) ??
    null;
  const navigatorContext = useMemo(() => ({ activeModule }), [activeModule]);

  // Without any menu the drawer still has to stand: its content says what is wrong.
  const routes = menuRoutes.length > 0 ? menuRoutes : getMenuRoutes({ [mainMenu]: {} });

  return (
    <ModuleNavigatorContext.Provider value={navigatorContext}>
      <ScreensContext.Provider value={screens}>
        <Drawer.Navigator
          initialRouteName={routes.some(([key]) => key === mainMenu) ? mainMenu : undefined}
          screenOptions={{
            headerShown: false,
            drawerStyle: { width: drawerWidth, backgroundColor },
            overlayAccessibilityLabel: I18n.t('Auth_Close'),
          }}
          drawerContent={({ state, navigation }) => (
            <DrawerContent
              state={state}
              navigation={navigation}
              modules={processedModules}
              onModuleClick={setChosenModule}
              onRefresh={onRefresh}
              versionCheckConfig={versionCheckConfig}
            />
          )}
        >
          {routes.map(([key, menu]) => (
            <Drawer.Screen key={key} name={key} options={{ title: getMenuTitle(menu, { I18n }) }}>
              {() => <MenuStack initialScreen={menu.screen} />}
            </Drawer.Screen>
          ))}
        </Drawer.Navigator>
      </ScreensContext.Provider>
    </ModuleNavigatorContext.Provider>
  );
}
