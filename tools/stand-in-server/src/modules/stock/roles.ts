/*
 * Lists the roles with their users and their rights by model or model pattern. One user holds both
 * roles, and permission 1 of the second is the record in recordTools.ts.
 */
import type { Role } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { models } from './models.ts';

export const workerRole = 1;
const { demo, marie, tom, lea } = people;

export const roles: Role[] = [
  {
    id: workerRole,
    name: 'Warehouse worker',
    users: [demo, marie, tom, lea],
    rights: {
      'com.zolvec.apps.stock.db.*': 'write',
      'com.zolvec.apps.sale.db.*': 'read',
      'com.zolvec.apps.purchase.db.*': 'read',
    },
  },
  {
    id: 2,
    name: 'Warehouse trainee',
    users: [tom],
    rights: { [models.StockCorrection]: 'read' },
    metaPermissions: [1],
  },
];
