const PARTNER_ORDER = ['name', 'partnerSeq', 'createdOn'];

export const helpdesk_sortFields: Record<string, string[]> = {
  helpdesk_ticket: ['ticketSeq', 'createdOn'],
  helpdesk_customer: PARTNER_ORDER,
  helpdesk_customerContact: PARTNER_ORDER,
  helpdesk_project: ['name', 'fullName'],
  helpdesk_ticketType: ['name'],
  helpdesk_ticketStatus: ['priority', 'name'],
};
