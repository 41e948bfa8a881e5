import type { ModuleMenu } from '../modules/Module';

/** One route for each menu and sub-menu: a key that is used twice opens what was declared last. */
export function getMenuRoutes(menus: Record<string, ModuleMenu>): [string, ModuleMenu][] {
  const routes = new Map<string, ModuleMenu>();
  for (const [key, menu] of Object.entries(menus)) {
    routes.set(key, menu);
    for (const [subKey, subMenu] of Object.entries(menu.subMenus ?? {})) {
      routes.set(subKey, subMenu);
    }
  }
  return [...routes];
}
