/*
 * Describes who can log in to the sample company and what they may do. Rights are found by
 * following ids: a user has roles directly and through a group, a role lists permissions, and a
 * permission names a model or a pattern of models with its four flags. The rows are plain data, so
 * an id that leads nowhere is not noticed here.
 */
import type { SampleData } from '../database/Database.ts';
import { models } from '../database/models.ts';
import { day } from './dates.ts';

/** Logins of the sample company. They open nothing but this development server. */
export const passwords: Record<string, string> = {
  admin: 'admin',
  demo: 'demo',
  marie: 'marie',
  tom: 'tom',
  lea: 'lea',
  guest: 'guest',
};

/**
 * Serves as the base of `readWrite`; no permission row uses it directly, so none of them grants
 * removal.
 */
const all = { canRead: true, canWrite: true, canCreate: true, canRemove: true };
const readOnly = { canRead: true, canWrite: false, canCreate: false, canRemove: false };
/**
 * `canRemove` has to come after the spread, or the `true` from `all` would win.
 */
const readWrite = { ...all, canRemove: false };

/**
 * The rows call `user` while the module loads, above the place where it is written. That works
 * because function declarations are hoisted; as a `const` arrow function it would throw here.
 */
export const users: SampleData = {
  [models.Permission]: [
    { id: 1, name: 'Stock: all', object: 'com.zolvec.apps.stock.db.*', ...readWrite },
    { id: 2, name: 'Base: read', object: 'com.zolvec.apps.base.db.*', ...readOnly },
    { id: 3, name: 'Users: own settings', object: models.User, ...readWrite },
    { id: 4, name: 'Corrections: read', object: models.StockCorrection, ...readOnly },
    { id: 5, name: 'Sales: read', object: 'com.zolvec.apps.sale.db.*', ...readOnly },
    { id: 6, name: 'Purchases: read', object: 'com.zolvec.apps.purchase.db.*', ...readOnly },
  ],
  [models.MetaPermission]: [
    { id: 1, name: 'Delivery notes', object: models.StockMove, active: true },
  ],
  [models.MetaPermissionRule]: [
    { id: 1, metaPermission: 1, field: 'note', canRead: true, canWrite: false },
    { id: 2, metaPermission: 1, field: 'attrs', canRead: true, canWrite: true },
  ],
  [models.Role]: [
    { id: 1, name: 'Warehouse worker', permissions: [1, 2, 3, 5, 6] },
    { id: 2, name: 'Warehouse trainee', permissions: [2, 3, 4], metaPermissions: [1] },
    { id: 3, name: 'Manager', permissions: [] },
  ],
  [models.Group]: [
    { id: 1, code: 'admins', name: 'Administrators', roles: [3] },
    { id: 2, code: 'users', name: 'Users', roles: [] },
  ],
  [models.Team]: [{ id: 1, name: 'Warehouse' }],
  [models.Employee]: [
    { id: 1, name: 'Alice Martin' },
    { id: 2, name: 'Marie Dupont' },
    { id: 3, name: 'Tom Baker' },
  ],
  [models.User]: [
    user(1, 'admin', 'Administrator', { group: 1, companySet: [1, 2] }),
    user(2, 'demo', 'Alice Martin', { group: 1, roles: [1, 3], employee: 1, companySet: [1, 2] }),
    user(3, 'marie', 'Marie Dupont', { roles: [1], employee: 2, localization: 2 }),
    user(4, 'tom', 'Tom Baker', { roles: [1, 2], employee: 3 }),
    user(5, 'lea', 'Léa Moreau', { roles: [1], activeCompany: null, companySet: [1, 2] }),
    user(6, 'guest', 'Guest', { workshopStockLocation: null }),
  ],
};

/**
 * `more` is spread last, so it replaces defaults, whole arrays included: `roles: [1, 2]` takes the
 * place of the empty list and `activeCompany: null` that of 1. Without a `group`, a user lands in
 * group 2, which brings no roles.
 */
function user(id: number, code: string, name: string, more: Record<string, unknown>) {
  return {
    id,
    code,
    name,
    fullName: name,
    group: 2,
    roles: [],
    activeCompany: 1,
    companySet: [1],
    localization: 1,
    activeTeam: 1,
    workshopStockLocation: 1,
    todayDateT: null,
    activateOn: day(-400),
    ...more,
  };
}
