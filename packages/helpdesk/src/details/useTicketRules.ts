import { usePermitted, useSelector } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { TicketRecord } from '../tickets/TicketRecord';

/** Where a ticket stands among the statuses that the server's configuration names by their purpose. */
export function useTicketRules({ ticketStatus }: TicketRecord) {
  const config = useSelector(({ appConfig }) => appConfig.helpdesk);
  const { readonly } = usePermitted({ modelName: MODEL.Ticket });
  const isIn = (status?: { id: number }) => status != null && ticketStatus?.id === status.id;
  return {
    readonly,
    isTimed: config?.manageTimer === true,
    isNew: isIn(config?.defaultTicketStatus),
    isInProgress: isIn(config?.inProgressTicketStatus),
    isResolved: isIn(config?.resolvedTicketStatus),
    isClosed: isIn(config?.closedTicketStatus),
  };
}
