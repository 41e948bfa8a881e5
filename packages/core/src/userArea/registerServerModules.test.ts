/*
 * Checks which menus and screens registerServerModules builds from the server's dashboards and web
 * views, with the HTTP calls replaced by fixed answers. The modules live in the shared
 * modulesProvider, so a second call within a test plays the part of a later login and shows what
 * the first one left behind.
 */
import { modulesProvider } from '../modules/modulesProvider';
import { uncheckedScreen } from '../screens/ScreenParams';
import { httpApiProvider } from '../server/HttpApiProvider';
import { objectFieldsProvider } from '../server/ObjectFieldsProvider';
import { registerServerModules } from './registerServerModules';

const app = { appName: 'app-stock' };
/**
 * The first dashboard is limited to role 3 and the second has no role set, so only the first
 * depends on the roles of the user.
 */
const dashboards = [
  { ...app, id: 1, menuTitle: 'Ignored', menuOrder: 5, authorizedRoleSet: [{ id: 3 }] },
  { ...app, id: 2, isCustom: true, menuOrder: 5, authorizedRoleSet: null },
];
const webViews = [{ ...app, id: 1, menuTitle: '', authorizedRoleSet: [] }];

const getModule = (name: string) =>
  modulesProvider.getModules().find((module) => module.name === name)!;

beforeEach(() => {
  objectFieldsProvider.init({ objectFields: {}, searchFields: {}, sortFields: {} });
  // Both lists come through get, and the end of the URL decides which is returned; the user comes
  // through post.
  jest.spyOn(httpApiProvider, 'get').mockImplementation(async ({ url }) => ({
    data: { data: url.endsWith('MobileDashboard') ? dashboards : webViews },
  }));
});

test('the menus follow the roles of the user; the screens are all there', async () => {
  const fetchUser = jest.spyOn(httpApiProvider, 'post');
  fetchUser.mockResolvedValue({ data: { data: [{ id: 7, roles: [{ id: 3 }, { id: 5 }] }] } });
  await registerServerModules(7);

  const { menus, screens } = getModule('app-dashboard');
  // Dashboard 1 is not custom, so its title "Ignored" and its order 5 give way to the fixed title
  // and -10. Dashboard 2 is custom and keeps its order 5.
  expect(menus).toMatchObject({
    'app-stock_menu_dashboard1': {
      title: 'Base_Dashboard',
      icon: 'graph-up',
      order: -10,
      parent: 'app-stock',
      screen: 'Dashboard_app-stock_1',
      isDefault: true,
    },
    'app-stock_menu_dashboard2': { title: 'Base_Dashboard', icon: 'graph-up', order: 5 },
  });
  expect(screens?.[uncheckedScreen('Dashboard_app-stock_1')]?.actionID).toBe(
    'core_dashboard1_details',
  );
  // An empty title stays empty, and a web view without menuOrder gets 99.
  expect(getModule('app-webview').menus).toMatchObject({
    'app-stock_menu_webView1': {
      title: '',
      icon: 'layers',
      order: 99,
      screen: 'WebView_app-stock_1',
    },
  });

  // Without roles the menu for role 3 disappears, yet both screens stay registered: roles filter
  // the menus only.
  fetchUser.mockRejectedValue(new Error('offline'));
  await registerServerModules(7);
  expect(Object.keys(getModule('app-dashboard').menus!)).toEqual(['app-stock_menu_dashboard2']);
  expect(Object.keys(getModule('app-dashboard').screens!)).toHaveLength(2);
});

test('without an answer nothing is left of what an earlier login added', async () => {
  // Runs with working answers first, so that the failing second call has earlier entries to clear.
  await registerServerModules(7);
  jest.spyOn(httpApiProvider, 'get').mockRejectedValue(new Error('offline'));
  await registerServerModules(7);

  expect(getModule('app-dashboard')).toEqual({ name: 'app-dashboard', menus: {}, screens: {} });
  expect(getModule('app-webview')).toEqual({ name: 'app-webview', menus: {}, screens: {} });
});
