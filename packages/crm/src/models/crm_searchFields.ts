const PARTNER_FIELDS = [
  'simpleFullName',
  'partnerSeq',
  'mainAddress.fullName',
  'mobilePhone',
  'fixedPhone',
  'emailAddress.name',
];

/** What a typed text is matched against. */
export const crm_searchFields: Record<string, string[]> = {
  crm_catalog: ['name', 'catalogType.name'],
  crm_client: PARTNER_FIELDS,
  crm_contact: [
    'simpleFullName',
    'partnerSeq',
    'mainAddress.fullName',
    'fixedPhone',
    'emailAddress.name',
  ],
  crm_event: ['contactPartner.fullName'],
  crm_function: ['code', 'name'],
  crm_lead: [
    'simpleFullName',
    'enterpriseName',
    'primaryAddress',
    'mobilePhone',
    'fixedPhone',
    'emailAddress.name',
  ],
  crm_opportunity: ['opportunitySeq', 'name'],
  crm_partner: PARTNER_FIELDS,
  crm_prospect: PARTNER_FIELDS,
  crm_tour: ['name', 'salespersonUser', 'date'],
};
