import type { Module, ModuleMenu } from '../modules/Module';
import type { MetaModule } from '../store/metaModuleSlice';

type ServerModules = MetaModule[] | null | undefined;

const findServerModule = (serverModules: ServerModules, moduleName?: string) =>
  serverModules?.find(({ name }) => name === moduleName);

/** Of the modules that need one server module, the first carries what they need together. */
function manageCompatibilityOverride(modules: Module[]): Module[] {
  const result: Module[] = [];

  for (const module of modules) {
    const { compatibilityYAV, ...withoutRequirement } = module;
    const index = compatibilityYAV?.moduleName
      ? result.findIndex(
          (earlier) => earlier.compatibilityYAV?.moduleName === compatibilityYAV.moduleName,
        )
      : -1;
    if (index < 0) {
      result.push(module);
      continue;
    }
    const first = result[index];
    result[index] = {
      ...first,
      compatibilityYAV: { ...first.compatibilityYAV, ...compatibilityYAV },
    };
    result.push(withoutRequirement);
  }
  return result;
}

function manageMenuCompatibility(
  menus: Record<string, ModuleMenu>,
  serverModules: ServerModules,
  holder?: MetaModule,
): Record<string, ModuleMenu> {
  return Object.fromEntries(
    Object.entries(menus).map(([key, menu]) => {
      const { compatibilityYAV, subMenus } = menu;
      const serverModule = compatibilityYAV?.moduleName
        ? findServerModule(serverModules, compatibilityYAV.moduleName)
        : holder;
      const resolved = { ...menu };

      if (compatibilityYAV) {
        resolved.compatibilityYAV = {
          ...compatibilityYAV,
          moduleName: compatibilityYAV.moduleName ?? serverModule?.name,
          moduleVersion: serverModule?.moduleVersion,
        };
      }
      if (subMenus) {
        resolved.subMenus = manageMenuCompatibility(subMenus, serverModules, serverModule);
      }
      return [key, resolved];
    }),
  );
}

/** Writes into every version requirement what the server has installed. */
export function manageWebCompatibility(
  modules: Module[] | null | undefined,
  serverModules: ServerModules,
): Module[] {
  if (!Array.isArray(modules)) return [];

  return manageCompatibilityOverride(modules).map((module, index) => {
    // A module whose requirement went to an earlier one still has menus that need the server's.
    const serverModule = findServerModule(
      serverModules,
      modules[index].compatibilityYAV?.moduleName,
    );
    const resolved = { ...module };

    if (module.compatibilityYAV) {
      resolved.compatibilityYAV = {
        ...module.compatibilityYAV,
        moduleVersion: serverModule?.moduleVersion,
      };
    }
    if (module.menus) {
      resolved.menus = manageMenuCompatibility(module.menus, serverModules, serverModule);
    }
    return resolved;
  });
}
