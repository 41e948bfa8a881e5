const PARTNER_FIELDS = [
  'simpleFullName',
  'partnerSeq',
  'mainAddress.fullName',
  'mobilePhone',
  'fixedPhone',
  'emailAddress.name',
];

/** What a typed text is matched against. */
export const helpdesk_searchFields: Record<string, string[]> = {
  helpdesk_ticket: [
    'ticketSeq',
    'subject',
    'responsibleUser.fullName',
    'customerPartner.fullName',
    'project.fullName',
  ],
  helpdesk_ticketType: ['name'],
  helpdesk_ticketStatus: ['name'],
  helpdesk_customer: PARTNER_FIELDS,
  helpdesk_customerContact: PARTNER_FIELDS,
  helpdesk_project: ['name', 'fullName'],
};
