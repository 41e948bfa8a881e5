import { createRecordPicker, displayItemName } from '@yav/core';
import { ticketReducer } from '../tickets/ticketSlice';

export const TicketTypeSearchBar = createRecordPicker({
  place: ticketReducer.places.ticketTypeList,
  display: displayItemName,
  title: 'Helpdesk_Type',
});
