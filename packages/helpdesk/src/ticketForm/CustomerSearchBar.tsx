import { createRecordPicker, displayItemFullname } from '@yav/core';
import { customerReducer } from './customerSlice';

export const CustomerSearchBar = createRecordPicker({
  place: customerReducer.places.customerList,
  display: displayItemFullname,
  title: 'Helpdesk_CustomPartner',
});
