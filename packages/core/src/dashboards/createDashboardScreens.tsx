import type { ModuleScreens } from '../modules/Module';
import { lazyScreen } from '../screens/lazyScreen';
import { uncheckedScreen } from '../screens/ScreenParams';
import type { ServerRecord } from '../values/records';
import { createDashboardActionID } from './createDashboardActionID';
import type { RestrictedMenu } from './filterAuthorizedMenus';

const DashboardScreen = lazyScreen(() => import('./DashboardScreen'), 'DashboardScreen');

const createScreenComponent = (id: number) => (props: object) => (
  <DashboardScreen {...props} dashboardId={id} />
);

const getMenuLook = ({ isCustom, menuTitle, iconName, menuOrder }: ServerRecord) =>
  isCustom
    ? {
        title: menuTitle ?? 'Base_Dashboard',
        icon: iconName ?? 'graph-up',
        order: menuOrder ?? undefined,
      }
    : { title: 'Base_Dashboard', icon: 'graph-up', order: -10 };

/** Makes of each dashboard record a screen, and a menu in the module that the record names. */
export function createDashboardScreens(records?: ServerRecord[] | null) {
  const menus: Record<string, RestrictedMenu> = {};
  const screens: ModuleScreens = {};

  for (const record of Array.isArray(records) ? records : []) {
    const { id, appName, authorizedRoleSet } = record;
    const screen = uncheckedScreen(`Dashboard_${appName}_${id}`);
    const look = getMenuLook(record);

    screens[screen] = {
      title: look.title,
      component: createScreenComponent(id),
      actionID: createDashboardActionID(id),
    };
    menus[`${appName}_menu_dashboard${id}`] = {
      menu: {
        ...look,
        parent: appName,
        compatibilityYAV: { moduleName: 'zolvec-mobile-settings', downToVersion: '8.0.0' },
        screen,
        isDefault: true,
      },
      configRoles: authorizedRoleSet ?? [],
    };
  }
  return { menus, screens };
}
