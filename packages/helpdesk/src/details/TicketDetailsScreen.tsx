/*
 * Shows one ticket: a header, the description, the folded cards and the controls that move it
 * through its statuses. The record comes from the ticket place of the store under the id in the
 * route, and each part is a function of the ticket read.
 */
import {
  RecordScreen,
  type ScreenProps,
  useSelector,
  useStoredRecord,
  useTranslator,
} from '@yav/core';
import { NotesCard } from '@yav/ui';
import type { TicketRecord } from '../tickets/TicketRecord';
import { ticketReducer } from '../tickets/ticketSlice';
import { TicketDropdownCards } from './TicketDropdownCards';
import { TicketEditButton } from './TicketEditButton';
import { TicketHeader } from './TicketHeader';
import { TicketStopwatch } from './TicketStopwatch';

export function TicketDetailsScreen({ route }: ScreenProps<'TicketDetailsScreen'>) {
  const { t } = useTranslator();
  const closedId = useSelector(({ appConfig }) => appConfig.helpdesk?.closedTicketStatus?.id);
  const source = useStoredRecord<TicketRecord>(ticketReducer.places.ticket, route.params.idTicket);
  // Without a configured closed status no ticket counts as closed. The null check matters:
  // otherwise a missing id would equal the missing status of a ticket.
  const isClosed = ({ ticketStatus }: TicketRecord) =>
    closedId != null && ticketStatus?.id === closedId;

  // A closed ticket loses its edit button.
  return (
    <RecordScreen
      source={source}
      header={(ticket) => <TicketHeader ticket={ticket} />}
      floatingItems={(ticket) => !isClosed(ticket) && <TicketEditButton idTicket={ticket.id} />}
    >
      {(ticket) => (
        <>
          <NotesCard title={t('Base_Description')} data={ticket.description} />
          <TicketDropdownCards ticket={ticket} />
          <TicketStopwatch ticket={ticket} />
        </>
      )}
    </RecordScreen>
  );
}
