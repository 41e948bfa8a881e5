import { lazyScreen, type ModuleScreens, type ServerRecord } from '@yav/core';
import type { TourlineData } from './tours/TourRecord';

declare module '@yav/core' {
  interface ScreenParams {
    LeadListScreen: undefined;
    LeadDetailsScreen: { idLead: number; versionLead?: number };
    /** Without an id it creates a lead. */
    LeadFormScreen: { idLead?: number };
    OpportunityListScreen: undefined;
    OpportunityDetailsScreen: { opportunityId: number };
    /** Without an id it creates an opportunity. */
    OpportunityFormScreen: { opportunityId?: number };
    CatalogListScreen: undefined;
    CatalogFormScreen: undefined;
    TourListScreen: undefined;
    TourDetailsScreen: { tourId: number };
    EventPlanningScreen: undefined;
    EventDetailsScreen: { eventId: number };
    /** It edits an event, or creates one for whom it is opened with. */
    EventFormScreen: {
      event?: ServerRecord;
      client?: ServerRecord;
      contact?: ServerRecord;
      lead?: ServerRecord;
      prospect?: ServerRecord;
      /** The visit to which the new event is attached. */
      tourlineData?: TourlineData;
    };
  }
}

export const LeadListScreen = lazyScreen(() => import('./leads/LeadListScreen'), 'LeadListScreen');
export const LeadDetailsScreen = lazyScreen(
  () => import('./leads/LeadDetailsScreen'),
  'LeadDetailsScreen',
);
export const LeadFormScreen = lazyScreen(() => import('./leads/LeadFormScreen'), 'LeadFormScreen');
export const OpportunityListScreen = lazyScreen(
  () => import('./opportunities/OpportunityListScreen'),
  'OpportunityListScreen',
);
export const OpportunityDetailsScreen = lazyScreen(
  () => import('./opportunities/OpportunityDetailsScreen'),
  'OpportunityDetailsScreen',
);
export const OpportunityFormScreen = lazyScreen(
  () => import('./opportunities/OpportunityFormScreen'),
  'OpportunityFormScreen',
);
export const CatalogListScreen = lazyScreen(
  () => import('./catalogs/CatalogListScreen'),
  'CatalogListScreen',
);
export const CatalogFormScreen = lazyScreen(
  () => import('./catalogs/CatalogFormScreen'),
  'CatalogFormScreen',
);
const TourListScreen = lazyScreen(() => import('./tours/TourListScreen'), 'TourListScreen');
const TourDetailsScreen = lazyScreen(
  () => import('./tours/TourDetailsScreen'),
  'TourDetailsScreen',
);
export const EventPlanningScreen = lazyScreen(
  () => import('./events/EventPlanningScreen'),
  'EventPlanningScreen',
);
export const EventDetailsScreen = lazyScreen(
  () => import('./events/EventDetailsScreen'),
  'EventDetailsScreen',
);
export const EventFormScreen = lazyScreen(
  () => import('./events/EventFormScreen'),
  'EventFormScreen',
);

const options = { shadedHeader: false };

/** Leads, opportunities, catalogs, tours and events. */
export const ActivityScreens: ModuleScreens = {
  LeadListScreen: {
    title: 'Crm_Leads',
    component: LeadListScreen,
    actionID: 'crm_lead_list',
    options,
    isUsableOnShortcut: true,
  },
  LeadDetailsScreen: {
    title: 'Crm_Lead',
    component: LeadDetailsScreen,
    actionID: 'crm_lead_details',
    options,
  },
  LeadFormScreen: {
    title: 'Crm_Lead',
    component: LeadFormScreen,
    isUsableOnShortcut: true,
  },
  OpportunityListScreen: {
    title: 'Crm_Opportunities',
    component: OpportunityListScreen,
    actionID: 'crm_opportunity_list',
    options,
    isUsableOnShortcut: true,
  },
  OpportunityDetailsScreen: {
    title: 'Crm_Opportunity',
    component: OpportunityDetailsScreen,
    actionID: 'crm_opportunity_details',
    options,
  },
  OpportunityFormScreen: {
    title: 'Crm_Opportunity',
    component: OpportunityFormScreen,
    isUsableOnShortcut: true,
  },
  CatalogListScreen: {
    title: 'Crm_Catalogs',
    component: CatalogListScreen,
    actionID: 'crm_catalog_list',
    options,
    isUsableOnShortcut: true,
  },
  CatalogFormScreen: {
    title: 'Crm_Catalogs',
    component: CatalogFormScreen,
  },
  TourListScreen: {
    title: 'Crm_Tours',
    component: TourListScreen,
    options,
    isUsableOnShortcut: true,
  },
  TourDetailsScreen: {
    title: 'Crm_Tours',
    component: TourDetailsScreen,
    actionID: 'crm_tour_details',
    options,
  },
  EventPlanningScreen: {
    title: 'Crm_Events',
    component: EventPlanningScreen,
    options,
    isUsableOnShortcut: true,
  },
  EventDetailsScreen: {
    title: 'Crm_Event',
    component: EventDetailsScreen,
    actionID: 'crm_event_details',
    options,
  },
  EventFormScreen: {
    title: 'Crm_Event',
    component: EventFormScreen,
  },
};
