/** Class names of the server's models that the CRM module reads and writes. */
export const MODEL = {
  Catalog: 'com.zolvec.apps.crm.db.Catalog',
  CatalogType: 'com.zolvec.apps.crm.db.CatalogType',
  Company: 'com.zolvec.apps.base.db.Company',
  Event: 'com.zolvec.apps.crm.db.Event',
  Function: 'com.zolvec.apps.base.db.Function',
  Lead: 'com.zolvec.apps.crm.db.Lead',
  LeadStatus: 'com.zolvec.apps.crm.db.LeadStatus',
  Opportunity: 'com.zolvec.apps.crm.db.Opportunity',
  OpportunityStatus: 'com.zolvec.apps.crm.db.OpportunityStatus',
  Partner: 'com.zolvec.apps.base.db.Partner',
  PartnerStatus: 'com.zolvec.apps.crm.db.PartnerStatus',
  Tour: 'com.zolvec.apps.crm.db.Tour',
  TourLine: 'com.zolvec.apps.crm.db.TourLine',
} as const;
