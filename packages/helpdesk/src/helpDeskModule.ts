import type { Module } from '@yav/core';
import { useHelpdeskHeaders } from './details/useHelpdeskHeaders';
import { HelpdeskScreens } from './HelpdeskScreens';
import { helpdeskReducers } from './helpdeskReducers';
import { helpdesk_modelAPI } from './models/helpdesk_modelAPI';
import { helpdesk_searchFields } from './models/helpdesk_searchFields';
import { helpdesk_sortFields } from './models/helpdesk_sortFields';
import { helpdesk_typeObjects } from './models/helpdesk_typeObjects';
import { helpdesk_formsRegister } from './ticketForm/helpdesk_formsRegister';
import { en } from './translations/en';
import { fr } from './translations/fr';

export const HelpDeskModule: Module = {
  name: 'app-helpdesk',
  title: 'Helpdesk_Helpdesk',
  subtitle: 'Helpdesk_Helpdesk',
  icon: 'life-preserver',
  compatibilityYAV: { moduleName: 'zolvec-helpdesk', downToVersion: '7.1.0' },
  menus: {
    helpdesk_menu_myTickets: {
      title: 'Helpdesk_myTickets',
      icon: 'user-tag',
      screen: 'MyTicketListScreen',
    },
    helpdesk_menu_myTeamTickets: {
      title: 'Helpdesk_myTeamTickets',
      icon: 'people-fill',
      screen: 'MyTeamTicketListScreen',
    },
    helpdesk_menu_createTicket: {
      title: 'helpdesk_createTicket',
      icon: 'plus-lg',
      screen: 'TicketFormScreen',
    },
  },
  screens: HelpdeskScreens,
  translations: { en: () => en, fr: () => fr },
  reducers: helpdeskReducers,
  models: {
    objectFields: helpdesk_modelAPI,
    sortFields: helpdesk_sortFields,
    searchFields: helpdesk_searchFields,
    typeObjects: helpdesk_typeObjects,
    formsRegister: helpdesk_formsRegister,
    headerRegisters: useHelpdeskHeaders,
  },
  requiredConfig: ['AppHelpdesk'],
};
