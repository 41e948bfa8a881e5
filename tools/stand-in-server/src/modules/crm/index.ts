/*
 * Assembles the CRM module from its parts: models, records, settings, rights, French texts and
 * services. The records come from six tables, which joined merges into one, and the ids of people
 * tie the role to the sample users.
 */
import type { Records, ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { calendar } from './calendar.ts';
import { catalogs } from './catalogs.ts';
import { definitions } from './definitions.ts';
import { french } from './french.ts';
import { leadsAndOpportunities } from './leads.ts';
import { lists } from './lists.ts';
import { models } from './models.ts';
import { partners } from './partners.ts';
import { places } from './places.ts';
import { tourServices } from './services.ts';

/** Several tables bring mail addresses and files. */
function joined(...tables: Records[]): Records {
  const all: Records = {};
  for (const [model, rows] of tables.flatMap((table) => Object.entries(table))) {
    // Appends the rows instead of replacing them. A plain spread of the tables would keep only the
    // last list of a model and lose, for example, the partners' mail addresses to those of the
    // leads. Equal ids are not merged, so tables that share a model must use separate id ranges.
    all[model] = [...(all[model] ?? []), ...rows];
  }
  return all;
}

/** The clients, leads and visits of the sales people. */
export const crm: ServerModule = {
  app: 'app-crm',
  installs: ['crm'],
  models: definitions,
  records: joined(lists, places, partners, leadsAndOpportunities, calendar, catalogs),
  configurations: {
    AppCrm: { isManageCatalogs: true, crmProcessOnPartner: true, isManageRecurrent: true },
  },
  roles: [
    {
      name: 'Sales person',
      users: [people.demo, people.marie, people.lea],
      rights: { 'com.zolvec.apps.crm.db.*': 'all', [models.Partner]: 'write' },
    },
  ],
  french,
  services: tourServices,
};
