import type { FormsRegister } from '@yav/core';
import { catalogForm } from './catalogs/catalogForm';
import { eventForm } from './events/eventForm';
import { leadForm } from './leads/leadForm';
import { opportunityForm } from './opportunities/opportunityForm';

/** The forms of leads, opportunities, catalogs and events. */
export const activityForms: FormsRegister = {
  crm_catalog: () => catalogForm,
  crm_event: () => eventForm,
  crm_lead: () => leadForm,
  crm_opportunity: () => opportunityForm,
};
