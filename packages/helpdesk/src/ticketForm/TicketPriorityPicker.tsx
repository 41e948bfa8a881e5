import { createSelectionPicker } from '@yav/core';

export const TicketPriorityPicker = createSelectionPicker({
  type: 'Ticket',
  field: 'prioritySelect',
  title: 'Helpdesk_Priority',
});
