/*
 * Turns a module's menus into rows: a list with sub-entries, a heading or a plain entry. A menu's
 * key doubles as the name of its drawer route, which is how the active entry is found and how a
 * press knows where to go. Plain entries and sub-entries share one way of opening.
 */
import { useMemo } from 'react';
import { getMenuTitle } from '../menus/getMenuTitle';
import { hasSubMenus } from '../menus/hasSubMenus';
import { type KeyedMenu, resolveSubMenus } from '../menus/resolveSubMenus';
import type { Module } from '../modules/Module';
import { useTranslator } from '../translations/useTranslator';
import type { DrawerProps } from './DrawerProps';
import { MenuItemEntry } from './MenuItemEntry';
import { MenuSeparator } from './MenuSeparator';
import { openDrawerMenu } from './openDrawerMenu';
import { SubMenuItemList } from './SubMenuItemList';

type MenuItemListProps = DrawerProps & {
  activeModule: Module;
  onItemClick: () => void;
  disabled?: boolean;
};

export function MenuItemList({
  state,
  navigation,
  activeModule,
  onItemClick,
  disabled,
}: MenuItemListProps) {
  const I18n = useTranslator();
  // Resolved again only for another module object; menus changed in place inside the same object
  // would not show up.
  const entries = useMemo(() => resolveSubMenus(activeModule.menus), [activeModule]);
  const activeMenuKey = state.routes[state.index]?.name;

  const openMenu = (menuKey: string) => {
    // Must come first: with a single module this reports the module before the route changes.
    onItemClick();
    openDrawerMenu({ state, navigation }, menuKey);
  };

  const renderEntry = (menu: KeyedMenu) => {
    // Sub-menus are asked for first, so a menu that has them becomes a list even if it is also
    // marked as a separator.
    if (hasSubMenus(menu)) {
      return (
        <SubMenuItemList
          key={menu.key}
          menuItem={menu}
          activeMenuKey={activeMenuKey}
          onPress={openMenu}
          disabled={disabled}
        />
      );
    }
    const title = getMenuTitle(menu, { I18n });
    if (menu.separator) return <MenuSeparator key={menu.key} title={title} />;
    return (
      <MenuItemEntry
        key={menu.key}
        icon={menu.icon}
        title={title}
        compatibility={menu.compatibilityYAV}
        disabled={menu.disabled || disabled}
        isActive={menu.key === activeMenuKey}
        onPress={() => openMenu(menu.key)}
      />
    );
  };

  return entries.map(renderEntry);
}
