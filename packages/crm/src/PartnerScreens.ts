import { lazyScreen, type ModuleScreens } from '@yav/core';

declare module '@yav/core' {
  interface ScreenParams {
    ProspectsListScreen: undefined;
    ProspectDetailsScreen: { idProspect: number };
    ProspectFormScreen: { idProspect: number };
    ClientsListScreen: undefined;
    ClientDetailsScreen: { idClient: number };
    ClientFormScreen: { idClient: number };
    ContactListScreen: undefined;
    ContactDetailsScreen: { idContact: number };
    ContactFormScreen: { idContact: number };
  }
}

export const ProspectsListScreen = lazyScreen(
  () => import('./prospects/ProspectsListScreen'),
  'ProspectsListScreen',
);
export const ProspectDetailsScreen = lazyScreen(
  () => import('./prospects/ProspectDetailsScreen'),
  'ProspectDetailsScreen',
);
export const ProspectFormScreen = lazyScreen(
  () => import('./prospects/ProspectFormScreen'),
  'ProspectFormScreen',
);
export const ClientsListScreen = lazyScreen(
  () => import('./clients/ClientsListScreen'),
  'ClientsListScreen',
);
export const ClientDetailsScreen = lazyScreen(
  () => import('./clients/ClientDetailsScreen'),
  'ClientDetailsScreen',
);
export const ClientFormScreen = lazyScreen(
  () => import('./clients/ClientFormScreen'),
  'ClientFormScreen',
);
export const ContactListScreen = lazyScreen(
  () => import('./contacts/ContactListScreen'),
  'ContactListScreen',
);
export const ContactDetailsScreen = lazyScreen(
  () => import('./contacts/ContactDetailsScreen'),
  'ContactDetailsScreen',
);
export const ContactFormScreen = lazyScreen(
  () => import('./contacts/ContactFormScreen'),
  'ContactFormScreen',
);

const options = { shadedHeader: false };

/** Prospects, clients and contacts. */
export const PartnerScreens: ModuleScreens = {
  ProspectsListScreen: {
    title: 'Crm_Prospect',
    component: ProspectsListScreen,
    options,
    isUsableOnShortcut: true,
  },
  ProspectDetailsScreen: {
    title: 'Crm_Prospect',
    component: ProspectDetailsScreen,
    actionID: 'crm_prospect_details',
    options,
  },
  ProspectFormScreen: { title: 'Crm_Prospect', component: ProspectFormScreen },
  ClientsListScreen: {
    title: 'Crm_Clients',
    component: ClientsListScreen,
    options,
    isUsableOnShortcut: true,
  },
  ClientDetailsScreen: {
    title: 'Crm_Clients',
    component: ClientDetailsScreen,
    actionID: 'crm_client_details',
    options,
  },
  ClientFormScreen: { title: 'Crm_Clients', component: ClientFormScreen },
  ContactListScreen: {
    title: 'Crm_Contacts',
    component: ContactListScreen,
    options,
    isUsableOnShortcut: true,
  },
  ContactDetailsScreen: {
    title: 'Crm_Contact',
    component: ContactDetailsScreen,
    actionID: 'crm_contact_details',
    options,
  },
  ContactFormScreen: { title: 'Crm_Contact', component: ContactFormScreen },
};
