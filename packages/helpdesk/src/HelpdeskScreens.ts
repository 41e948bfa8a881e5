/*
 * Declares the helpdesk screens: the parameters each one takes, its lazily loaded component and
 * its entry in the module's screen table. The same name must be used in all three places, as
 * navigation goes by it.
 */
import { lazyScreen, type ModuleScreens } from '@yav/core';

/**
 * Extends the core's own interface, so that navigate calls and route.params are type-checked for
 * these screens. Undefined means that a screen takes no parameters.
 */
declare module '@yav/core' {
  interface ScreenParams {
    MyTicketListScreen: undefined;
    MyTeamTicketListScreen: undefined;
    TicketDetailsScreen: { idTicket: number };
    /** Without an id it creates a ticket. */
    TicketFormScreen: { idTicket?: number };
  }
}

/**
 * The second argument names the export to take from the imported module.
 */
export const MyTicketListScreen = lazyScreen(
  () => import('./tickets/MyTicketListScreen'),
  'MyTicketListScreen',
);
export const MyTeamTicketListScreen = lazyScreen(
  () => import('./tickets/MyTeamTicketListScreen'),
  'MyTeamTicketListScreen',
);
export const TicketDetailsScreen = lazyScreen(
  () => import('./details/TicketDetailsScreen'),
  'TicketDetailsScreen',
);
export const TicketFormScreen = lazyScreen(
  () => import('./ticketForm/TicketFormScreen'),
  'TicketFormScreen',
);

const options = { shadedHeader: false };

/**
 * The details screen, the only one that cannot do without an id, is not marked as usable on a
 * shortcut. Its actionID has to match the one in useHelpdeskHeaders.
 */
export const HelpdeskScreens: ModuleScreens = {
  MyTicketListScreen: {
    title: 'Helpdesk_myTickets',
    component: MyTicketListScreen,
    options,
    isUsableOnShortcut: true,
  },
  MyTeamTicketListScreen: {
    title: 'Helpdesk_myTeamTickets',
    component: MyTeamTicketListScreen,
    options,
    isUsableOnShortcut: true,
  },
  TicketFormScreen: {
    title: 'Helpdesk_Ticket',
    component: TicketFormScreen,
    isUsableOnShortcut: true,
  },
  TicketDetailsScreen: {
    title: 'Helpdesk_Ticket',
    component: TicketDetailsScreen,
    actionID: 'helpdesk_ticket_details',
    options,
  },
};
