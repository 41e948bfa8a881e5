/*
 * Opens the ticket form with the ticket's id; without that id the form would create a new ticket.
 */
import { EditButton, useNavigation } from '@yav/core';
import { MODEL } from '../models/MODEL';

export function TicketEditButton({ idTicket }: { idTicket: number }) {
  const navigation = useNavigation();
  return (
    <EditButton
      model={MODEL.Ticket}
      onPress={() => navigation.navigate('TicketFormScreen', { idTicket })}
    />
  );
}
