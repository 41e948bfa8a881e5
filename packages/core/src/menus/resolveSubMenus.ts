import type { ModuleMenu } from '../modules/Module';

export type KeyedMenu = ModuleMenu & { key: string; order: number };

/** Menus as a list in the order in which they show. */
export function resolveSubMenus(subMenus?: Record<string, ModuleMenu> | null): KeyedMenu[] {
  return Object.entries(subMenus ?? {})
    .map(([key, menu], index) => ({ ...menu, key, order: menu.order ?? index * 10 }))
    .sort((left, right) => left.order - right.order);
}
