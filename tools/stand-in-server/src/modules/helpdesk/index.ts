/*
 * Puts the helpdesk module together from its models, seeded tickets, translations and services,
 * and adds the configuration, the shortcut and the roles. The configured statuses come from the
 * same constant that gives the seeded status records their ids, so the two can't drift apart.
 */
import type { ServerModule } from '../../suite/ServerModule.ts';
import { people } from '../base/users.ts';
import { definitions } from './definitions.ts';
import { french } from './french.ts';
import { statuses } from './statuses.ts';
import { ticketServices } from './ticketServices.ts';
import { tickets } from './tickets.ts';

/**
 * The roles split these users: three may do everything in the helpdesk and read projects, the
 * fourth may just read the helpdesk.
 */
const { demo, marie, tom, lea } = people;

/** The tickets of the clients. */
export const helpdesk: ServerModule = {
  app: 'app-helpdesk',
  installs: ['helpdesk'],
  models: definitions,
  records: tickets,
  configurations: {
    AppHelpdesk: {
      defaultTicketStatus: statuses.new,
      inProgressTicketStatus: statuses.inProgress,
      resolvedTicketStatus: statuses.resolved,
      closedTicketStatus: statuses.closed,
      manageTimer: true,
    },
  },
  shortcuts: [
    { mobileScreenName: 'MyTicketListScreen', iconName: 'life-preserver', name: 'Tickets' },
  ],
  roles: [
    {
      name: 'Helpdesk agent',
      users: [demo, marie, tom],
      rights: {
        'com.zolvec.apps.helpdesk.db.*': 'all',
        'com.zolvec.apps.project.db.*': 'read',
      },
    },
    {
      name: 'Helpdesk reader',
      users: [lea],
      rights: { 'com.zolvec.apps.helpdesk.db.*': 'read' },
    },
  ],
  french,
  services: ticketServices,
};
