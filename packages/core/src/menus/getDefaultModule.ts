import type { Module } from '../modules/Module';
import { moduleHasMenus } from './moduleHasMenus';

/** The module that holds the menu, else the first one that has menus at all. */
export function getDefaultModule(
  modules: Module[] | null | undefined,
  menuKey?: string,
): Module | undefined {
  const candidates = (modules ?? []).filter(moduleHasMenus);
  const holder = candidates.find(({ menus }) => menuKey != null && menus?.[menuKey] != null);
  return holder ?? candidates[0];
}
