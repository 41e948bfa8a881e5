import type { Module } from '@yav/core';
import { ActivityScreens } from './ActivityScreens';
import { activityForms } from './activityForms';
import { activityReducers } from './activityReducers';
import { crm_modelAPI } from './models/crm_modelAPI';
import { crm_searchFields } from './models/crm_searchFields';
import { crm_sortFields } from './models/crm_sortFields';
import { crm_typeObjects } from './models/crm_typeObjects';
import { PartnerScreens } from './PartnerScreens';
import { partnerForms } from './partnerForms';
import { partnerReducers } from './partnerReducers';
import { en } from './translations/en';
import { fr } from './translations/fr';
import { useActivityHeaders } from './useActivityHeaders';
import { usePartnerHeaders } from './usePartnerHeaders';

const crm_formsRegister = { ...partnerForms, ...activityForms };

function useCRMHeaders() {
  usePartnerHeaders();
  useActivityHeaders();
}

export const CrmModule: Module = {
  name: 'app-crm',
  title: 'Crm_Crm',
  subtitle: 'Crm_Crm',
  icon: 'people-fill',
  compatibilityYAV: { moduleName: 'zolvec-crm', downToVersion: '7.1.0' },
  menus: {
    crm_menu_lead: { title: 'Crm_Leads', icon: 'person-badge-fill', screen: 'LeadListScreen' },
    crm_menu_prospect: {
      title: 'Crm_Prospects',
      icon: 'person-vcard-fill',
      screen: 'ProspectsListScreen',
    },
    crm_menu_opportunity: {
      title: 'Crm_Opportunities',
      icon: 'search-dollar',
      screen: 'OpportunityListScreen',
    },
    crm_menu_client: { title: 'Crm_Clients', icon: 'people-fill', screen: 'ClientsListScreen' },
    crm_menu_contact: { title: 'Crm_Contacts', icon: 'address-book', screen: 'ContactListScreen' },
    crm_menu_catalog: {
      title: 'Crm_Catalogs',
      icon: 'palette2',
      screen: 'CatalogListScreen',
      hideIf: ({ crm }) => crm?.isManageCatalogs !== true,
    },
    crm_menu_tour: { title: 'Crm_Tours', icon: 'globe-europe-africa', screen: 'TourListScreen' },
    crm_menu_event: {
      title: 'Crm_Events',
      icon: 'calendar2-week',
      screen: 'EventPlanningScreen',
    },
  },
  screens: { ...PartnerScreens, ...ActivityScreens },
  translations: { en: () => en, fr: () => fr },
  reducers: { ...partnerReducers, ...activityReducers },
  models: {
    objectFields: crm_modelAPI,
    sortFields: crm_sortFields,
    searchFields: crm_searchFields,
    typeObjects: crm_typeObjects,
    formsRegister: crm_formsRegister,
    headerRegisters: useCRMHeaders,
  },
  requiredConfig: ['AppCrm'],
};
