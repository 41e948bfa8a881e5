/*
 * Decides whether a user may read, write, create or remove records of a model, and hands out the
 * user's permissions and field rules to apps. Both work on what is gathered from the user, the
 * group and the roles of both. The check returns nothing when access is given and throws when it
 * isn't, so callers need only call it before they touch records.
 */
import type { Database, Entity, StoredRecord } from '../database/Database.ts';
import { ServiceFailure } from '../database/ServiceFailure.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import { models } from '../modules/base/models.ts';

type Right = 'canRead' | 'canWrite' | 'canCreate' | 'canRemove';

/** What is given to the user, to the group, and to the roles of both. */
function granted(database: Database, user: StoredRecord, field: string): Entity[] {
  const entity = { model: models.User, record: user };
  const names = [field, `roles.${field}`, `group.${field}`, `group.roles.${field}`];
  const all = names.flatMap((name) => database.values(entity, name) as Entity[]);
  // The same permission may come by several ways, such as a role that user and group share; keyed
  // by record id it is kept once.
  return [...new Map(all.map((found) => [found.record.id, found])).values()];
}

function isAdministrator(database: Database, user: StoredRecord): boolean {
  return user.code === 'admin' || database.find(models.Group, user.group)?.code === 'admins';
}

/** Models that every logged user may reach: texts, definitions, own messages, error reports. */
const isOpen = (model: string): boolean =>
  /^com\.zolvec\.(meta|studio|mail|dms|message|apps\.mobilesettings)\./.test(model) ||
  [models.TraceBack, models.Localization, models.PrintingTemplate].includes(model as any);

export function checkRight({ database, user }: ServiceCall, model: string, right: Right): void {
  if (isOpen(model) || isAdministrator(database, user)) return;
  const permissions = granted(database, user, 'permissions').map(({ record }) => record);
  const own = permissions.filter(({ object }) => object === model);
  // Only the star is cut off, the dot stays: "a.sale.*" fits "a.sale.Order" but not
  // "a.sales.Order".
  const wide = permissions.filter(
    ({ object }) => object.endsWith('.*') && model.startsWith(object.slice(0, -1)),
  );
  // Permissions for the very model displace the package-wide ones, even where they grant less.
  // Among those that count, one with the right is enough; with none at all access is refused.
  if ((own.length > 0 ? own : wide).some((permission) => permission[right])) return;
  throw new ServiceFailure('Access error', 'You are not authorized to access these records.', {
    model,
  });
}

export const permissionRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/yav/user/permissions',
    handle: ({ database, user }) => ({
      codeStatus: 200,
      permissionResponseList: granted(database, user, 'permissions').map(({ record }) => record),
    }),
  },
  {
    method: 'GET',
    path: '/ws/yav/user/meta-permission-rules',
    handle: ({ database, user }) => ({
      codeStatus: 200,
      metaPermissionRuleResponses: granted(database, user, 'metaPermissions').flatMap(
        (permission) =>
          database.related(permission, 'rules').map(({ record }) => ({
            ...record,
            metaPermission: { id: permission.record.id, object: permission.record.object },
          })),
      ),
    }),
  },
];
