import type { ModuleScreens, ServerRecord } from '@yav/core';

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
      tourlineData?: ServerRecord;
    };
  }
}

/** Leads, opportunities, catalogs, tours and events. */
export const ActivityScreens: ModuleScreens = {};
