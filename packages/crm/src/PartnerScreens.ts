import type { ModuleScreens } from '@yav/core';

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

/** Prospects, clients and contacts. */
export const PartnerScreens: ModuleScreens = {};
