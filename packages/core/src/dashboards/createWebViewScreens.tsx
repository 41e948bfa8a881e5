import type { ModuleScreens } from '../modules/Module';
import { lazyScreen } from '../screens/lazyScreen';
import { uncheckedScreen } from '../screens/ScreenParams';
import type { ServerRecord } from '../values/records';
import { createWebViewActionID } from './createWebViewActionID';
import type { RestrictedMenu } from './filterAuthorizedMenus';

const WebViewScreen = lazyScreen(() => import('./WebViewScreen'), 'WebViewScreen');

const createScreenComponent = (id: number) => (props: object) => (
  <WebViewScreen {...props} webViewId={id} />
);

/** Makes of each web view record a screen, and a menu in the module that the record names. */
export function createWebViewScreens(records?: ServerRecord[] | null) {
  const menus: Record<string, RestrictedMenu> = {};
  const screens: ModuleScreens = {};

  for (const record of Array.isArray(records) ? records : []) {
    const { id, appName, authorizedRoleSet } = record;
    const screen = uncheckedScreen(`WebView_${appName}_${id}`);
    const title = record.menuTitle ?? 'Base_WebView';

    screens[screen] = {
      title,
      component: createScreenComponent(id),
      actionID: createWebViewActionID(id),
    };
    menus[`${appName}_menu_webView${id}`] = {
      menu: {
        title,
        icon: record.iconName ?? 'layers',
        order: record.menuOrder ?? 99,
        parent: appName,
        compatibilityYAV: { moduleName: 'zolvec-mobile-settings', downToVersion: '8.1.0' },
        screen,
      },
      configRoles: authorizedRoleSet ?? [],
    };
  }
  return { menus, screens };
}
