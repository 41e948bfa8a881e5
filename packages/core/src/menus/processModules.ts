import type { Module } from '../modules/Module';
import type { AppConfigState } from '../store/appConfigSlice';
import type { MetaModule } from '../store/metaModuleSlice';
import { checkModulesMenusAccessibility } from './checkModulesMenusAccessibility';
import { manageOverridingMenus } from './manageOverridingMenus';
import { manageSubMenusOverriding } from './manageSubMenusOverriding';
import { manageWebCompatibility } from './manageWebCompatibility';
import { manageWebConfig } from './manageWebConfig';

type Requiring = { compatibilityYAV?: unknown };

const dropRequirements = <T extends Requiring>(items: Record<string, T> = {}): Record<string, T> =>
  Object.fromEntries(
    Object.entries(items).map(([key, item]) => [key, { ...item, compatibilityYAV: undefined }]),
  );

/** Until the server has told what it has installed, nothing counts as missing. */
const withoutRequirements = (modules: Module[]): Module[] =>
  modules.map((module) => ({
    ...module,
    compatibilityYAV: undefined,
    menus: Object.fromEntries(
      Object.entries(dropRequirements(module.menus)).map(([key, menu]) => [
        key,
        menu.subMenus ? { ...menu, subMenus: dropRequirements(menu.subMenus) } : menu,
      ]),
    ),
  }));

/** From what the modules declare to what this user, on this server, may see. */
export function processModules(
  modules: Module[],
  appConfig: AppConfigState,
  serverModules: MetaModule[] | null | 'awaited',
): Module[] {
  const accessible = checkModulesMenusAccessibility(modules, appConfig.mobileSettings?.apps);
  const arranged = manageOverridingMenus(manageSubMenusOverriding(accessible));
  const shown = manageWebConfig(arranged, appConfig);
  return serverModules === 'awaited'
    ? withoutRequirements(shown)
    : manageWebCompatibility(shown, serverModules);
}
