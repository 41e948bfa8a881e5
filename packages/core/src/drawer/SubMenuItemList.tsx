import { animationUtil } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getMenuTitle } from '../menus/getMenuTitle';
import { resolveSubMenus } from '../menus/resolveSubMenus';
import type { ModuleMenu } from '../modules/Module';
import { useTranslator } from '../translations/useTranslator';
import { MenuItemEntry } from './MenuItemEntry';

type SubMenuItemListProps = {
  menuItem: ModuleMenu;
  /** The key of the menu whose route is on show. */
  activeMenuKey?: string;
  onPress: (menuKey: string) => void;
  disabled?: boolean;
};

/** A menu that opens no route itself but a list of entries that do. */
export function SubMenuItemList({
  menuItem,
  activeMenuKey,
  onPress,
  disabled,
}: SubMenuItemListProps) {
  const I18n = useTranslator();
  const [isOpen, setIsOpen] = useState(false);

  const toggle = () => {
    animationUtil.animateNext();
    setIsOpen((wasOpen) => !wasOpen);
  };

  return (
    <>
      <MenuItemEntry
        icon={menuItem.icon}
        title={getMenuTitle(menuItem, { I18n })}
        compatibility={menuItem.compatibilityYAV}
        disabled={menuItem.disabled || disabled}
        isDropdown
        dropdown={isOpen}
        onPress={toggle}
      />
      {isOpen &&
        resolveSubMenus(menuItem.subMenus).map((subMenu) => (
          <MenuItemEntry
            key={subMenu.key}
            icon={subMenu.icon}
            iconSize={20}
            title={getMenuTitle(subMenu, { I18n })}
            compatibility={subMenu.compatibilityYAV}
            disabled={subMenu.disabled}
            isActive={subMenu.key === activeMenuKey}
            onPress={() => onPress(subMenu.key)}
            style={styles.subEntry}
          />
        ))}
    </>
  );
}

const styles = StyleSheet.create({ subEntry: { marginLeft: 20 } });
