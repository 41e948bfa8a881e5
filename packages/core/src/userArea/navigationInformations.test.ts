/*
 * Runs the shared navigationInformations instance from its empty start through one registration of
 * menus and screens. It is one long test because the instance keeps its lists for as long as the
 * module is loaded, so the order of the steps matters.
 */
import { uncheckedText } from '../translations/TextTable';
import { navigationInformations } from './navigationInformations';

test('describes menus, separators, sub-menus and screens, and ignores an empty registration', () => {
  // Must come before any registration, since nothing resets the lists to empty afterwards.
  expect(navigationInformations.getInformations()).toEqual({
    mobileMenuList: [],
    mobileScreenList: [],
  });

  navigationInformations.registerMenus({
    stock_menu: {
      title: uncheckedText('Stock'),
      order: 10,
      parent: 'app-stock',
      subMenus: { stock_sub: { title: uncheckedText('Counts') } },
    },
    stock_line: { title: uncheckedText('More'), order: 20, parent: 'app-stock', separator: true },
  });
  navigationInformations.registerScreens({
    ListScreen: { title: uncheckedText('List'), component: () => null, isUsableOnShortcut: true },
    DetailScreen: { title: uncheckedText('Details'), component: () => null },
  });
  // Neither an empty object nor undefined may wipe what was registered just above.
  navigationInformations.registerMenus({});
  navigationInformations.registerScreens(undefined);

  const parent = { menuParentApplication: 'app-stock' };
  // The sub-menu was given no order; its menuOrder is undefined, which toEqual treats like a
  // missing key.
  expect(navigationInformations.getInformations()).toEqual({
    mobileMenuList: [
      { ...parent, menuKey: 'stock_menu', menuTitle: 'Stock', menuOrder: 10, menuType: 'menu' },
      {
        ...parent,
        menuKey: 'stock_sub',
        menuTitle: 'Counts',
        menuType: 'submenu',
        parentMenuName: 'stock_menu',
      },
      { ...parent, menuKey: 'stock_line', menuTitle: 'More', menuOrder: 20, menuType: 'separator' },
    ],
    mobileScreenList: [
      { screenKey: 'ListScreen', screenTitle: 'List', isUsableOnShortcut: true },
      { screenKey: 'DetailScreen', screenTitle: 'Details', isUsableOnShortcut: false },
    ],
  });
});
