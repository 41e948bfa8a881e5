import type { Module, ModuleMenu } from '../modules/Module';

/** The module's menus, each with its place and the name of the module that holds it. */
export function formatMenus({ name, menus }: Module): Record<string, ModuleMenu> {
  return Object.fromEntries(
    Object.entries(menus ?? {}).map(([key, menu], index) => [
      key,
      { ...menu, order: menu.order ?? index * 10, parent: name },
    ]),
  );
}
