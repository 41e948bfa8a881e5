import { FormScreen, type ScreenProps, useDispatch } from '@yav/core';
import { afterFrame, useThemeColor } from '@yav/ui';
import { useEffect } from 'react';
import type { TicketRecord } from '../tickets/TicketRecord';
import { createTicket, ticketReducer, updateTicket } from '../tickets/ticketSlice';
import { getCustomerbyId } from './customerSlice';

export function TicketFormScreen({ route }: ScreenProps<'TicketFormScreen'>) {
  const dispatch = useDispatch();
  const { cautionColor } = useThemeColor();
  const idTicket = route.params?.idTicket;
  useEffect(() => {
    // Empties what the form before has left: the contacts of its customer would be offered.
    afterFrame(() => dispatch(getCustomerbyId({})));
  }, [dispatch]);

  return (
    <FormScreen<TicketRecord>
      formKey="helpdesk_ticket"
      place={ticketReducer.places.ticket}
      id={idTicket}
      getValue={(ticket) => ({ ...ticket, duration: ticket.duration ?? 0 })}
      getCreationValue={({ appConfig }) => ({
        duration: 0,
        ticketStatus: appConfig.helpdesk?.defaultTicketStatus,
      })}
      actions={[
        {
          key: 'create-ticket',
          type: 'create',
          write: (ticket) => createTicket({ ticket }),
          after: 'reset',
        },
        {
          key: 'reset-ticket',
          type: 'reset',
          color: cautionColor,
          hideIf: () => idTicket != null,
        },
        {
          key: 'update-ticket',
          type: 'update',
          write: (ticket) => updateTicket({ ticket }),
          after: (navigation, { id }) =>
            navigation.navigate('TicketDetailsScreen', { idTicket: id }),
        },
      ]}
    />
  );
}
