/*
 * Describes the helpdesk's models: how they relate, which values a selection offers, what a new
 * ticket starts with and what is computed on saving. Ticket, timer and history form a chain in
 * which the child holds the reference and the parent's list is its inverse. The ticket services
 * walk down this chain by the list names, so renaming a list here breaks them.
 */
import { inverse, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { contactOf } from '../intervention/contactOf.ts';
import { projectIds } from '../project/projects.ts';
import { models } from './models.ts';
import { statuses } from './statuses.ts';
import { ticketNumber } from './tickets.ts';

/**
 * One relation serves the ticket and the four statuses of the configuration.
 */
const status = one(models.TicketStatus);

export const definitions: Record<string, Model> = {
  [models.AppHelpdesk]: {
    relations: {
      defaultTicketStatus: status,
      inProgressTicketStatus: status,
      resolvedTicketStatus: status,
      closedTicketStatus: status,
    },
  },
  [models.Project]: {
    relations: { contactPartner: one(models.Partner) },
    // Only the city fleet project gets a contact, derived from its client; the others get null.
    extend: ({ id, clientPartner }) => ({
      contactPartner: id === projectIds.cityFleet ? contactOf(clientPartner as number) : null,
    }),
  },
  [models.Ticket]: {
    relations: {
      ticketStatus: status,
      ticketType: one(models.TicketType),
      assignedToUser: one(models.User),
      responsibleUser: one(models.User),
      project: one(models.Project),
      customerPartner: one(models.Partner),
      contactPartner: one(models.Partner),
      timerList: inverse(models.Timer, 'ticket'),
    },
    names: ['ticketSeq'],
    selections: {
      prioritySelect: [
        [1, 'Low'],
        [2, 'Normal'],
        [3, 'High'],
        [4, 'Urgent'],
      ],
    },
    defaults: { ticketStatus: statuses.new, prioritySelect: 2, progressSelect: 0, duration: 0 },
    // The number is given once and then kept, while the full name is built anew on each save, so
    // it follows a changed subject: id 7 with the subject 'Flat tyre' gives 'T00007 - Flat tyre'.
    onSave: (_, ticket) => {
      ticket.ticketSeq ??= ticketNumber(ticket.id);
      ticket.fullName = `${ticket.ticketSeq} - ${ticket.subject}`;
    },
  },
  [models.Timer]: {
    relations: {
      ticket: one(models.Ticket),
      assignedToUser: one(models.User),
      timerHistoryList: inverse(models.TimerHistory, 'timer'),
    },
  },
  [models.TimerHistory]: { relations: { timer: one(models.Timer) } },
};
