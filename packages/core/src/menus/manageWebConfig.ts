import type { Module } from '../modules/Module';
import type { AppConfigState } from '../store/appConfigSlice';
import { moduleHasMenus } from './moduleHasMenus';

/** Removes the menus whose own rule hides them under the server's app configurations. */
export function manageWebConfig(modules: Module[], appConfig: AppConfigState): Module[] {
  return modules.map((module) => {
    if (!moduleHasMenus(module)) return module;

    const shownMenus = Object.entries(module.menus ?? {}).filter(
      ([, { hideIf }]) => !hideIf?.(appConfig),
    );
    return { ...module, menus: Object.fromEntries(shownMenus) };
  });
}
