import { createSelectionPicker } from '@yav/core';

export const EventTypePicker = createSelectionPicker({
  type: 'Event',
  field: 'typeSelect',
  title: 'Crm_Type',
});
