import type { Module, ModuleMenu } from '../modules/Module';
import { moduleHasMenus } from './moduleHasMenus';

/** Moves each menu that names another module as its parent there; only earlier modules can take one. */
export function manageOverridingMenus(modules: Module[]): Module[] {
  const result: Module[] = [];

  for (const module of modules) {
    if (!moduleHasMenus(module)) {
      result.push(module);
      continue;
    }
    const ownMenus: Record<string, ModuleMenu> = {};
    for (const [key, menu] of Object.entries(module.menus ?? {})) {
      if (!menu.parent || menu.parent === module.name) {
        ownMenus[key] = menu;
        continue;
      }
      const index = result.findIndex(({ name }) => name === menu.parent);
      if (index >= 0) {
        const parent = result[index];
        result[index] = { ...parent, menus: { ...parent.menus, [key]: menu } };
      }
    }
    result.push({ ...module, menus: ownMenus });
  }
  return result;
}
