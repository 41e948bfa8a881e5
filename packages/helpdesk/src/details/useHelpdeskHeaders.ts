/*
 * Registers the header tools of the ticket details screen for the ticket in the store, titling its
 * attached files by full name or else by ticketSeq.
 */
import { useRecordHeader, useSelector } from '@yav/core';
import { MODEL } from '../models/MODEL';

function useHeldpeskTicketDetailsActions() {
  const ticket = useSelector((state) => state.ticket.ticket);
  useRecordHeader('helpdesk_ticket_details', {
    model: MODEL.Ticket,
    modelId: ticket?.id,
    attachedFileScreenTitle: ticket?.fullName ?? ticket?.ticketSeq,
  });
}

export function useHelpdeskHeaders() {
  useHeldpeskTicketDetailsActions();
}
