/*
 * Builds the groups, team, employees and users of the base module, linked to each other by plain
 * ids. A user names its group and the group names its roles, so group 1 brings managerRole and
 * group 2 brings none. The ids in people must match the first argument of the user calls, because
 * employees and other modules point to users through people.
 */
import { day } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

/** Logins of the sample company. They open nothing but this development server. */
export const passwords: Record<string, string> = {
  admin: 'admin',
  demo: 'demo',
  marie: 'marie',
  tom: 'tom',
  lea: 'lea',
  guest: 'guest',
};

/** Ids of the users, for the records that name them. */
export const people = { admin: 1, demo: 2, marie: 3, tom: 4, lea: 5, guest: 6 };

/** Gives what only managers see. */
export const managerRole = 3;

/**
 * managerUser holds the id of a user, not of an employee: employee 3 has user 3 as manager, who is
 * employee 2.
 */
export const users: Records = {
  [models.Group]: [
    { id: 1, code: 'admins', name: 'Administrators', roles: [managerRole] },
    { id: 2, code: 'users', name: 'Users' },
  ],
  [models.Team]: [{ id: 1, name: 'Warehouse' }],
  [models.Employee]: [
    { id: 1, name: 'Alice Martin', user: people.demo, managerUser: null },
    { id: 2, name: 'Marie Dupont', user: people.marie, managerUser: people.demo },
    { id: 3, name: 'Tom Baker', user: people.tom, managerUser: people.marie },
    { id: 4, name: 'Léa Moreau', user: people.lea, managerUser: people.marie },
  ],
  [models.User]: [
    user(1, 'admin', 'Administrator', { group: 1, companySet: [1, 2] }),
    user(2, 'demo', 'Alice Martin', { group: 1, employee: 1, companySet: [1, 2] }),
    user(3, 'marie', 'Marie Dupont', { employee: 2, localization: 2 }),
    user(4, 'tom', 'Tom Baker', { employee: 3 }),
    user(5, 'lea', 'Léa Moreau', { employee: 4, activeCompany: null, companySet: [1, 2] }),
    user(6, 'guest', 'Guest', {}),
  ],
};

/**
 * Spreads more last, so a given key beats the default even when it is null: activeCompany stays
 * null for user 5 instead of 1. As a hoisted declaration it can be called by the table above while
 * the module loads.
 */
function user(id: number, code: string, name: string, more: Record<string, unknown>) {
  return {
    id,
    code,
    name,
    fullName: name,
    group: 2,
    activeCompany: 1,
    companySet: [1],
    localization: 1,
    activeTeam: 1,
    todayDateT: null,
    activateOn: day(-400),
    ...more,
  };
}
