import { type RecordCardProps, useSelector } from '@yav/core';
import { memo } from 'react';
import { TicketCard } from './TicketCard';
import type { TicketRecord } from './TicketRecord';

type TicketRowProps = RecordCardProps<TicketRecord> & { isAssigneeShown?: boolean };

const TicketRow = ({ record: ticket, onOpen, isAssigneeShown = false }: TicketRowProps) => (
  <TicketCard
    {...ticket}
    responsibleUser={ticket.responsibleUser?.fullName}
    assignedToUser={isAssigneeShown ? ticket.assignedToUser?.fullName : null}
    allTicketStatus={useSelector((state) => state.ticket.ticketStatusList)}
    allTicketType={useSelector((state) => state.ticket.ticketTypeList)}
    onPress={() => onOpen(ticket)}
  />
);

export const MyTicketRow = memo(TicketRow);
export const MyTeamTicketRow = memo((props: RecordCardProps<TicketRecord>) => (
  <TicketRow {...props} isAssigneeShown />
));
