/*
 * Gathers the model names of the stock module and of three packages in one object, so that CRM
 * code finds them in one place.
 */
import { modelNames } from '../../suite/modelNames.ts';
import { models as stockModels } from '../stock/models.ts';

export const models = {
  ...stockModels,
  ...modelNames(
    'apps.crm',
    'Catalog',
    'CatalogType',
    'Event',
    'Lead',
    'LeadStatus',
    'LeadType',
    'Opportunity',
    'OpportunityStatus',
    'PartnerStatus',
    'Tour',
    'TourLine',
  ),
  ...modelNames(
    'apps.base',
    'City',
    'Country',
    'Function',
    'ICalendarUser',
    'IndustrySector',
    'PartnerCategory',
  ),
  ...modelNames('message', 'EmailAddress'),
};
