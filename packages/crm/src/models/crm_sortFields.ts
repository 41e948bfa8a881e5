const PARTNER_ORDER = ['name', 'partnerSeq', 'createdOn'];

export const crm_sortFields: Record<string, string[]> = {
  crm_catalog: ['name', 'catalogType.name', 'createdOn'],
  crm_client: PARTNER_ORDER,
  crm_contact: ['name', 'createdOn'],
  crm_event: ['startDateTime'],
  crm_function: ['name'],
  crm_lead: ['leadStatus', 'enterpriseName', 'createdOn'],
  crm_opportunity: ['opportunityStatus.sequence', 'expectedCloseDate'],
  crm_opportunityStatus: ['sequence'],
  crm_prospect: PARTNER_ORDER,
  crm_tour: ['-date'],
  crm_tourLine: ['tourLineOrder'],
};
