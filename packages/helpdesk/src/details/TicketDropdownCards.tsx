/*
 * Puts a ticket's details into two folded cards, one for people and project, one for times.
 */
import { FoldedCards } from '@yav/core';
import type { TicketRecord } from '../tickets/TicketRecord';
import { DropdownGeneralView } from './DropdownGeneralView';
import { DropdownTimingView } from './DropdownTimingView';

/**
 * Missing related records simply give undefined names. The timing view is handed the whole ticket,
 * but reads only the four fields that its props pick.
 */
export const TicketDropdownCards = ({ ticket }: { ticket: TicketRecord }) => (
  <FoldedCards
    cards={[
      [
        'Helpdesk_GeneralInformations',
        <DropdownGeneralView
          key="general"
          project={ticket.project?.fullName}
          customerPartner={ticket.customerPartner?.fullName}
          contactPartner={ticket.contactPartner?.fullName}
          assignedToUser={ticket.assignedToUser?.fullName}
          responsibleUser={ticket.responsibleUser?.fullName}
        />,
      ],
      ['Helpdesk_Timing', <DropdownTimingView key="timing" {...ticket} />],
    ]}
  />
);
