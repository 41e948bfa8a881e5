import { type ObjectFieldSchema, schemaContructor } from '@yav/core';

const { array, number, object, string, subObject } = schemaContructor;

const partner = object({
  simpleFullName: string(),
  name: string(),
  fullName: string(),
  contactPartnerSet: array().of(subObject()),
});

/** What the searches and fetches of each field key ask the server for. */
export const helpdesk_modelAPI: Record<string, ObjectFieldSchema> = {
  helpdesk_ticket: object({
    ticketSeq: string(),
    subject: string(),
    progressSelect: number(),
    duration: number(),
    deadlineDateT: string(),
    responsibleUser: subObject(),
    assignedToUser: subObject(),
    ticketStatus: subObject('name'),
    ticketType: subObject(),
    prioritySelect: number(),
    description: string(),
    project: subObject(),
    customerPartner: subObject(),
    contactPartner: subObject(),
    startDateT: string(),
    endDateT: string(),
    timerList: array().of(subObject()),
  }),
  helpdesk_ticketType: object({ name: string() }),
  helpdesk_ticketStatus: object({ name: string() }),
  helpdesk_timer: object({ statusSelect: number() }),
  helpdesk_timerHistory: object({ startDateT: string(), endDateT: string() }),
  helpdesk_customer: partner,
  helpdesk_customerContact: partner,
  helpdesk_project: object({
    fullName: string(),
    name: string(),
    clientPartner: subObject(),
    contactPartner: subObject(),
  }),
};
