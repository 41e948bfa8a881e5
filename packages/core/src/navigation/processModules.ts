/*
 * Sends the modules through a fixed chain of steps, each working on the list that the one before
 * returned.
 */
import type { Module } from '../modules/Module';
import type { AppConfigState } from '../store/appConfigSlice';
import type { MetaModule } from '../store/metaModuleSlice';
import { checkModulesMenusAccessibility } from './checkModulesMenusAccessibility';
import { manageOverridingMenus } from './manageOverridingMenus';
import { manageSubMenusOverriding } from './manageSubMenusOverriding';
import { manageWebCompatibility } from './manageWebCompatibility';
import { manageWebConfig } from './manageWebConfig';

/** From what the modules declare to what this user, on this server, may see. */
export function processModules(
  modules: Module[],
  appConfig: AppConfigState,
  serverModules: MetaModule[] | null | undefined,
): Module[] {
  // The apps are undefined while the configuration has no mobileSettings.
  const accessible = checkModulesMenusAccessibility(modules, appConfig.mobileSettings?.apps);
  // Read from the inside out: sub-menus are arranged first, then menus.
  const arranged = manageOverridingMenus(manageSubMenusOverriding(accessible));
  // The configuration is applied before the compatibility with the server's modules.
  return manageWebCompatibility(manageWebConfig(arranged, appConfig), serverModules);
}
