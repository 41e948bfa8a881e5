import type { Module, ModuleMenu } from '../modules/Module';

type Menus = Record<string, ModuleMenu>;

const isEmptyMap = (map?: object) => map != null && Object.keys(map).length === 0;

function copyMenus(menus: Menus): Menus {
  return Object.fromEntries(
    Object.entries(menus).map(([key, menu]) => [
      key,
      menu.subMenus ? { ...menu, subMenus: { ...menu.subMenus } } : { ...menu },
    ]),
  );
}

function cleanEmptyMenusAndSubMenus(modules: Module[]): Module[] {
  return modules.map((module) => {
    if (module.menus == null) return module;
    if (isEmptyMap(module.menus)) {
      const { menus, ...withoutMenus } = module;
      return withoutMenus;
    }
    for (const menu of Object.values(module.menus)) {
      if (isEmptyMap(menu.subMenus)) delete menu.subMenus;
    }
    return module;
  });
}

/** Moves each sub-menu that names a parent to the menu of that key, in whichever module it is. */
export function manageSubMenusOverriding(modules: Module[]): Module[] {
  const copies = modules.map((module) =>
    module.menus ? { ...module, menus: copyMenus(module.menus) } : module,
  );
  const menusByKey: Menus = Object.assign({}, ...copies.map(({ menus }) => menus));

  // Walks the given menus: a sub-menu that has arrived in a copy must not move again.
  modules.forEach((module, index) => {
    for (const [menuKey, { subMenus }] of Object.entries(module.menus ?? {})) {
      for (const [key, subMenu] of Object.entries(subMenus ?? {})) {
        if (!('parent' in subMenu)) continue;

        const { parent, ...moved } = subMenu;
        delete copies[index].menus?.[menuKey].subMenus?.[key];
        const target = menusByKey[parent ?? ''];
        if (target) target.subMenus = { ...target.subMenus, [key]: moved };
      }
    }
  });
  return cleanEmptyMenusAndSubMenus(copies);
}
