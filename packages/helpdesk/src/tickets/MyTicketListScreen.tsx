import { RecordListScreen, useSelector } from '@yav/core';
import { createTicketTable } from './createTicketTable';
import { MyTicketRow } from './TicketRow';
import { ticketReducer } from './ticketSlice';

const MY_TICKETS = createTicketTable(ticketReducer.places.ticketList, MyTicketRow);

export const MyTicketListScreen = () => (
  <RecordListScreen
    table={MY_TICKETS}
    search={{ userId: useSelector(({ auth }) => auth.userId) }}
  />
);
