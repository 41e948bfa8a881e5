/*
 * Flattens the registered menus and screens into two plain lists that postNavigation sends to the
 * server. Registration turns the keyed records into entries once, and getInformations hands out
 * the result. The single exported instance holds the lists, so whoever reads them sees what was
 * registered last.
 */
import { hasSubMenus } from '../menus/hasSubMenus';
import type { ModuleMenu, ModuleScreen } from '../modules/Module';

export type NavigationMenuEntry = {
  menuKey: string;
  menuTitle?: string;
  menuOrder?: number;
  /** The module that shows the menu. */
  menuParentApplication?: string;
  menuType: 'menu' | 'separator' | 'submenu';
  /** The key of the menu that holds this sub-menu. */
  parentMenuName?: string;
};

export type NavigationScreenEntry = {
  screenKey: string;
  screenTitle?: string;
  isUsableOnShortcut: boolean;
};

export type NavigationInformation = {
  mobileMenuList: NavigationMenuEntry[];
  mobileScreenList: NavigationScreenEntry[];
};

const getMenuType = ({ separator }: ModuleMenu) => (separator ? 'separator' : 'menu');

/**
 * Returns the menu first and its sub-menus right after it, so a menu "stock_menu" with one
 * sub-menu "stock_sub" gives two entries. A sub-menu has no parent application of its own here: it
 * takes that of its menu, and parentMenuName links it back.
 */
const describeMenu = ([menuKey, menu]: [string, ModuleMenu]): NavigationMenuEntry[] => [
  {
    menuKey,
    menuTitle: menu.title,
    menuOrder: menu.order,
    menuParentApplication: menu.parent,
    menuType: getMenuType(menu),
  },
  ...(hasSubMenus(menu) ? Object.entries(menu.subMenus ?? {}) : []).map(
    ([subMenuKey, { title, order }]): NavigationMenuEntry => ({
      menuKey: subMenuKey,
      menuTitle: title,
      menuOrder: order,
      menuParentApplication: menu.parent,
      menuType: 'submenu',
      parentMenuName: menuKey,
    }),
  ),
];

const describeScreen = ([screenKey, screen]: [string, ModuleScreen]): NavigationScreenEntry => ({
  screenKey,
  screenTitle: screen.title,
  isUsableOnShortcut: screen.isUsableOnShortcut ?? false,
});

/** What an administrator can tell the server of the app's menus and screens. */
class NavigationInformationsProvider {
  private mobileMenuList: NavigationMenuEntry[] = [];
  private mobileScreenList: NavigationScreenEntry[] = [];

  /**
   * A filled record replaces the whole list instead of adding to it, so the caller must pass all
   * menus at once. Null, undefined or an empty record leaves the earlier list in place.
   */
  registerMenus(menus?: Record<string, ModuleMenu> | null): void {
    const entries = Object.entries(menus ?? {});
    if (entries.length > 0) this.mobileMenuList = entries.flatMap(describeMenu);
  }

  registerScreens(screens?: Record<string, ModuleScreen> | null): void {
    const entries = Object.entries(screens ?? {});
    if (entries.length > 0) this.mobileScreenList = entries.map(describeScreen);
  }

  getInformations(): NavigationInformation {
    const { mobileMenuList, mobileScreenList } = this;
    // These are the held arrays, not copies, so callers must not change them.
    return { mobileMenuList, mobileScreenList };
  }
}

export const navigationInformations = new NavigationInformationsProvider();
