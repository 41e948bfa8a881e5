import { RecordListScreen, useSelector } from '@yav/core';
import { createTicketTable } from './createTicketTable';
import { MyTeamTicketRow } from './TicketRow';
import { ticketReducer } from './ticketSlice';

const MY_TEAM_TICKETS = createTicketTable(ticketReducer.places.myTeamTicketList, MyTeamTicketRow);

export const MyTeamTicketListScreen = () => (
  <RecordListScreen
    table={MY_TEAM_TICKETS}
    search={{ userTeam: useSelector(({ user }) => user.user.activeTeam) }}
  />
);
