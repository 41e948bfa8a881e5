import { getActionApi, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TicketRecord } from './TicketRecord';

export type StatusChange = {
  ticketId: number;
  version?: number;
  /** The local date and time, without a zone. */
  dateTime: string;
  /** One of `Ticket.stopWatchStatus`. */
  targetStatus: string;
};

export const createTicket = ({ ticket }: { ticket: Partial<TicketRecord> }) =>
  writeRecord({ model: MODEL.Ticket, data: ticket, description: 'create ticket' });

export const updateTicket = ({
  // Clocks are started while the form is open.
  ticket: { timerList, ...ticket },
}: {
  ticket: TicketRecord;
}) => writeRecord({ model: MODEL.Ticket, data: ticket, description: 'update ticket' });

export const updateStatusTicket = ({ ticketId, ...body }: StatusChange) =>
  getActionApi().send({
    url: `ws/yav/ticket/${ticketId}`,
    method: 'put',
    body,
    description: 'update status ticket',
  });
