/*
 * Decides what the drawer shows: a notice that blocks the whole app, or the user's modules with
 * the menus of the active one. Modules come in as props, while the active module comes from
 * `ModuleNavigatorContext`. With two or more modules a `ModuleRail` stands at the side and a
 * `Menu` slides in beside it; a single module gets its `Menu` alone. A press on a module reports
 * its name first and then opens its default menu. The component is memoized with its own
 * comparison, so that screens opened inside a menu don't redraw it.
 */
import { useDrawerStatus } from '@react-navigation/drawer';
import { hasSameItems, useConfig, useThemeColor } from '@yav/ui';
import { memo, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { authModuleFilter } from '../menus/authModuleFilter';
import { getDefaultMenuKey } from '../menus/getDefaultMenuKey';
import { moduleHasMenus } from '../menus/moduleHasMenus';
import type { Module } from '../modules/Module';
import type { AppConfiguration } from '../session/AppConfiguration';
import { PopupApplicationInformation } from '../session/PopupApplicationInformation';
import { PopupMinimalRequiredVersion } from '../session/PopupMinimalRequiredVersion';
import { useSelector } from '../store/useSelector';
import { authModule } from '../userArea/authModule';
import { formatVersionString } from '../values/texts';
import { AuthMenuIconButton } from './AuthMenuIconButton';
import type { DrawerProps } from './DrawerProps';
import { Menu } from './Menu';
import { ModuleNavigatorContext } from './ModuleNavigatorContext';
import { ModuleRail, RAIL_WIDTH } from './ModuleRail';
import { openDrawerMenu } from './openDrawerMenu';
import { SlidingPanel } from './SlidingPanel';

type DrawerContentProps = DrawerProps & {
  /** Those of the user's modules, with the menus that the user may see. */
  modules: Module[];
  /**
   * Gets the name of a pressed module, the user area's included; with a single module, every press
   * of a menu entry reports it too.
   */
  onModuleClick: (moduleName: string) => void;
  onRefresh: () => void;
  versionCheckConfig?: AppConfiguration['versionCheckConfig'];
};

/**
 * Beside the rail, the menu already belongs to the active module, so a pressed entry has no module
 * to report.
 */
const doNothing = () => {};

function useIsAppTooOld(versionCheckConfig: DrawerContentProps['versionCheckConfig']) {
  const appVersion = useSelector((state) => state.auth.appVersion);
  const minimalVersion = useSelector(
    (state) => state.appConfig.mobileSettings?.minimalRequiredMobileAppVersion,
  );
  // Where no number comes back, 0 stands in: if both lack one, 0 < 0 is false and the app isn't
  // held back.
  const isOlder =
    (formatVersionString(appVersion) ?? 0) < (formatVersionString(minimalVersion) ?? 0);
  return versionCheckConfig?.activate === true && isOlder;
}

/** The state is another one for each screen that a menu opens; of these the drawer knows nothing. */
const hasSameRoutes = (before: DrawerProps['state'], after: DrawerProps['state']) =>
  before.key === after.key &&
  before.index === after.index &&
  hasSameItems(before.routeNames, after.routeNames);

/**
 * Besides the reduced look at `state`, props are compared by identity, so a callback made anew by
 * the parent redraws the drawer. After a skipped render the handlers still hold the earlier
 * `state`: rely on its key, index and route names, not on what is nested in its routes.
 */
function isSameContent(before: DrawerContentProps, after: DrawerContentProps) {
  const { state, ...others } = after;
  const names = Object.keys(others) as (keyof typeof others)[];
  return hasSameRoutes(before.state, state) && names.every((name) => before[name] === after[name]);
}

/** The modules and their menus, or why this app can't be used with this server. */
export const DrawerContent = memo(function DrawerContent({
  state,
  navigation,
  modules,
  onModuleClick,
  onRefresh,
  versionCheckConfig,
}: DrawerContentProps) {
  const Colors = useThemeColor();
  const { showSubtitles } = useConfig();
  const { activeModule } = useContext(ModuleNavigatorContext);
  const isClosed = useDrawerStatus() === 'closed';
  // Stays 0 until the first layout. The panel's distance is this less `RAIL_WIDTH`, never below
  // zero: 0 gives 0 instead of -78, and 300 gives 222.
  const [width, setWidth] = useState(0);
  const isAppTooOld = useIsAppTooOld(versionCheckConfig);
  const railModules = modules.filter(authModuleFilter).filter(moduleHasMenus);

  // Comes before the version check, so an outdated app without modules shows this notice. Hooks
  // must stay above these early returns, or their number would change between renders.
  if (railModules.length === 0) {
    return <PopupApplicationInformation textKey="Base_NoAppConfigured" onRefresh={onRefresh} />;
  }
  if (isAppTooOld) {
    return (
      <PopupMinimalRequiredVersion versionCheckConfig={versionCheckConfig} onRefresh={onRefresh} />
    );
  }

  const openModule = (module: Module) => {
    onModuleClick(module.name);
    const menuKey = getDefaultMenuKey(module);
    // Without a default menu the module is only reported, and the route in front stays until an
    // entry is pressed.
    if (menuKey != null) openDrawerMenu({ state, navigation }, menuKey);
  };

  // No active module counts as outside the user area; the rail then stands alone and narrow,
  // without titles.
  const isUserAreaActive = activeModule != null && !authModuleFilter(activeModule);
  const hasRail = railModules.length > 1;
  const authMenu = (
    <AuthMenuIconButton
      isActive={isUserAreaActive}
      showModulesSubtitle={showSubtitles}
      onPress={() => openModule(authModule)}
    />
  );

  return (
    <View
      // Closed, it stands beside the screen, where a screen reader would still find it.
      aria-hidden={isClosed}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.container, { backgroundColor: Colors.screenBackgroundColor }]}
    >
      {hasRail && (
        <ModuleRail
          modules={railModules}
          activeModule={activeModule}
          showTitles={isUserAreaActive}
          authMenu={authMenu}
          onModulePress={openModule}
        />
      )}
      {hasRail && activeModule != null && !isUserAreaActive && (
        <SlidingPanel distance={Math.max(0, width - RAIL_WIDTH)}>
          <Menu
            state={state}
            navigation={navigation}
            activeModule={activeModule}
            onItemClick={doNothing}
          />
        </SlidingPanel>
      )}
      {!hasRail && (
        <View style={[styles.panel, { backgroundColor: Colors.backgroundColor }]}>
          <Menu
            state={state}
            navigation={navigation}
            activeModule={railModules[0]}
            authMenu={authMenu}
            onItemClick={() => onModuleClick(railModules[0].name)}
            compatibility={railModules[0].compatibilityYAV}
          />
        </View>
      )}
    </View>
  );
}, isSameContent);

const styles = StyleSheet.create({
  container: { flex: 1, flexDirection: 'row', overflow: 'hidden' },
  panel: { flex: 1 },
});
