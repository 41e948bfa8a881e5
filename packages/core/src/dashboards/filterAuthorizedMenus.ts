import type { ModuleMenu } from '../modules/Module';
import type { ServerRecord } from '../values/records';

type Role = { id: number };

/** A menu with the roles that may see it; without any, everybody may. */
export type RestrictedMenu = { menu: ModuleMenu; configRoles?: Role[] | null };

const isAuthorized = (configRoles: Role[] | null | undefined, userRoles: Role[]) =>
  !Array.isArray(configRoles) ||
  configRoles.length === 0 ||
  configRoles.some(({ id }) => userRoles.some((role) => role.id === id));

export function filterAuthorizedMenus(
  menus: Record<string, RestrictedMenu>,
  user?: Partial<ServerRecord> | null,
): Record<string, ModuleMenu> {
  const userRoles: Role[] = Array.isArray(user?.roles) ? user.roles : [];
  return Object.fromEntries(
    Object.entries(menus)
      .filter(([, { configRoles }]) => isAuthorized(configRoles, userRoles))
      .map(([key, { menu }]) => [key, menu]),
  );
}
