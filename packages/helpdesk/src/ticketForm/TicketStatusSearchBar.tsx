import { createRecordPicker, displayItemName } from '@yav/core';
import { ticketReducer } from '../tickets/ticketSlice';

export const TicketStatusSearchBar = createRecordPicker({
  place: ticketReducer.places.ticketStatusList,
  display: displayItemName,
  title: 'Helpdesk_Status',
});
