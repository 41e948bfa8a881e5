import { getNowDateZonesISOString } from '@yav/core';
import type { TicketRecord } from '../tickets/TicketRecord';
import { updateTicketStatus } from '../tickets/ticketSlice';

/** `targetStatus`: one of `TicketType.stopWatchStatus`. */
export const changeTicketStatus = ({ id, version }: TicketRecord, targetStatus: string) =>
  updateTicketStatus({
    ticketId: id,
    version,
    dateTime: getNowDateZonesISOString(),
    targetStatus,
  });
