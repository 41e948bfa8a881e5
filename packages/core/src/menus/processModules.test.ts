import type { Module } from '../modules/Module';
import { uncheckedText } from '../translations/TextTable';
import { getDefaultMenuKey } from './getDefaultMenuKey';
import { getDefaultModule } from './getDefaultModule';
import { isMenuIncompatible } from './isMenuIncompatible';
import { processModules } from './processModules';

const auth: Module = {
  name: 'Auth',
  menus: { user: { title: uncheckedText('User'), isDefault: true } },
};
const stock: Module = {
  name: 'app-stock',
  compatibilityYAV: { moduleName: 'server-stock', downToVersion: '8.2.0' },
  menus: {
    products: { title: uncheckedText('Products') },
    moves: { title: uncheckedText('Moves') },
  },
};

const menuKeys = (modules: Module[]) =>
  Object.fromEntries(modules.map(({ name, menus }) => [name, menus && Object.keys(menus)]));

const configured = (apps: object[]) => ({ loadingConfig: false, mobileSettings: { apps } });
const unconfigured = { loadingConfig: false };

test.each([
  [
    'keeps everything before they arrive',
    [],
    { Auth: ['user'], 'app-stock': ['products', 'moves'] },
  ],
  [
    'drop a module that is switched off',
    [{ sequence: 'app-stock', isAppEnabled: false }],
    { Auth: ['user'] },
  ],
  [
    'keep only the listed menus of a customised module',
    [
      {
        sequence: 'app-stock',
        isAppEnabled: true,
        isCustomizeMenuEnabled: true,
        accessibleMenuList: [{ technicalName: 'moves', menuOrder: 3 }],
      },
    ],
    { Auth: ['user'], 'app-stock': ['moves'] },
  ],
  [
    'leave a customised module without a list no menu',
    [{ sequence: 'app-stock', isAppEnabled: true, isCustomizeMenuEnabled: true }],
    { Auth: ['user'], 'app-stock': undefined },
  ],
])('the mobile settings %s', (_, apps, expected) => {
  expect(menuKeys(processModules([auth, stock], configured(apps), []))).toEqual(expected);
});

test('a listed menu takes its order from the settings, customised or not', () => {
  const settings = {
    sequence: 'app-stock',
    isAppEnabled: true,
    accessibleMenuList: [{ technicalName: 'moves', menuOrder: 3 }],
  };
  const [, processed] = processModules([auth, stock], configured([settings]), []);
  expect(processed.menus).toMatchObject({ products: { title: 'Products' }, moves: { order: 3 } });
});

test('menus and sub-menus move to the parent they name, and the declarations stay as they were', () => {
  const dashboards: Module = {
    name: 'app-dashboard',
    menus: {
      first: { title: uncheckedText('First'), parent: 'Auth' },
      late: { title: uncheckedText('Late'), parent: 'app-later' },
      group: {
        title: uncheckedText('Group'),
        parent: 'Auth',
        subMenus: { sub: { title: uncheckedText('Sub'), parent: 'moves' } },
      },
    },
  };
  const later: Module = { name: 'app-later', menus: { other: {} } };
  const given = [auth, stock, dashboards, later];
  const before = JSON.stringify(given);

  const processed = processModules(given, unconfigured, []);

  expect(menuKeys(processed)).toEqual({
    Auth: ['user', 'first', 'group'],
    'app-stock': ['products', 'moves'],
    'app-dashboard': [],
    'app-later': ['other'],
  });
  expect(processed[1].menus?.moves.subMenus).toEqual({ sub: { title: 'Sub' } });
  expect(processed[0].menus?.group).not.toHaveProperty('subMenus');
  expect(JSON.stringify(given)).toBe(before);
});

test('a menu hides by its own rule over the app configurations', () => {
  const sale: Module = {
    name: 'app-sale',
    menus: { cart: { hideIf: ({ sale: config }) => !config?.isCartEnabled } },
  };
  expect(menuKeys(processModules([sale], unconfigured, []))).toEqual({ 'app-sale': [] });
  expect(
    menuKeys(processModules([sale], { ...unconfigured, sale: { isCartEnabled: true } }, [])),
  ).toEqual({ 'app-sale': ['cart'] });
});

test('modules that share a server module leave their needs to the first, but menus keep theirs', () => {
  const serverModules = [{ name: 'server-stock', moduleVersion: '8.3.0' }];
  const extension: Module = {
    name: 'app-extension',
    compatibilityYAV: { moduleName: 'server-stock', upToVersion: '9.0.0' },
    menus: { own: { compatibilityYAV: { downToVersion: '8.1.0' } } },
  };
  const withMenuNeeds: Module = {
    name: 'Auth',
    menus: { web: { compatibilityYAV: { moduleName: 'server-stock' } } },
  };
  const [user, first, second] = processModules(
    [withMenuNeeds, stock, extension],
    unconfigured,
    serverModules,
  );

  expect(first.compatibilityYAV).toEqual({
    moduleName: 'server-stock',
    downToVersion: '8.2.0',
    upToVersion: '9.0.0',
    moduleVersion: '8.3.0',
  });
  expect(second.compatibilityYAV).toBeUndefined();
  expect(second.menus?.own.compatibilityYAV).toMatchObject({
    moduleName: 'server-stock',
    moduleVersion: '8.3.0',
  });
  expect(user.menus?.web.compatibilityYAV?.moduleVersion).toBe('8.3.0');
});

test('a server module counts as missing only once the server has told what it has', () => {
  const isBlocked = (serverModules: 'awaited' | []) => {
    const [{ compatibilityYAV }] = processModules([stock], unconfigured, serverModules);
    return isMenuIncompatible(compatibilityYAV);
  };
  expect([isBlocked('awaited'), isBlocked([])]).toEqual([false, true]);
});

test.each([
  [{ downToVersion: '8.2.0', moduleVersion: '8.1.5' }, true],
  [{ downToVersion: '8.2.0', moduleVersion: '8.2' }, false],
  [{ downToVersion: '8.9.0', moduleVersion: '8.10.0' }, false],
  [{ upToVersion: '8.3.0', moduleVersion: '8.3.0' }, true],
  [{ upToVersion: '8.3.0', moduleVersion: '8.2.9' }, false],
  [{ downToVersion: ' ', upToVersion: '', moduleVersion: '1.0.0' }, false],
  [{ downToVersion: '8.2.0' }, true],
  [undefined, false],
])('%j is incompatible: %s', (compatibility, expected) => {
  expect(isMenuIncompatible(compatibility)).toBe(expected);
});

test('the default menu and module are the first that can be opened', () => {
  const broken = { isDefault: true, compatibilityYAV: { moduleName: 'missing' } };
  expect(getDefaultMenuKey({ name: 'm', menus: { broken, plain: {} } })).toBeUndefined();
  expect(getDefaultMenuKey({ name: 'm', menus: { broken, good: { isDefault: true } } })).toBe(
    'good',
  );
  expect(getDefaultModule([{ name: 'none' }, auth, stock], 'moves')).toBe(stock);
  expect(getDefaultModule([{ name: 'none' }, auth, stock], 'gone')).toBe(auth);
});
