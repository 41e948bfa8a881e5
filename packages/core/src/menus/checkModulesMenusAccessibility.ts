import type { Module, ModuleMenu } from '../modules/Module';

/** What the server's mobile settings say about one module. */
type MobileAppSettings = {
  /** The module's name. */
  sequence: string;
  isAppEnabled?: boolean;
  /** Only the listed menus are accessible. */
  isCustomizeMenuEnabled?: boolean;
  accessibleMenuList?: { technicalName: string; menuOrder?: number }[] | null;
};

function filterEnabledMenus(
  menus: Record<string, ModuleMenu> = {},
  { isCustomizeMenuEnabled, accessibleMenuList }: MobileAppSettings,
): Record<string, ModuleMenu> {
  const enabledMenus: Record<string, ModuleMenu> = {};
  for (const [key, menu] of Object.entries(menus)) {
    const listed = accessibleMenuList?.find(({ technicalName }) => technicalName === key);
    if (listed) enabledMenus[key] = { ...menu, order: listed.menuOrder ?? menu.order };
    else if (!isCustomizeMenuEnabled) enabledMenus[key] = menu;
  }
  return enabledMenus;
}

/** Keeps the modules and menus that the mobile settings allow; all of them before they arrive. */
export function checkModulesMenusAccessibility(
  modules: Module[] | null | undefined,
  apps: MobileAppSettings[] | null | undefined,
): Module[] {
  if (!Array.isArray(modules)) return [];
  if (!Array.isArray(apps) || apps.length === 0) return modules;

  return modules.flatMap((module) => {
    const settings = apps.find(({ sequence }) => sequence === module.name);
    if (settings == null) return module;
    if (!settings.isAppEnabled) return [];
    return { ...module, menus: filterEnabledMenus(module.menus, settings) };
  });
}
