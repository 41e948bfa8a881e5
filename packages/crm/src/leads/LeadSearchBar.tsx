import { createRecordPicker, displayItemFullname } from '@yav/core';
import { leadReducer } from './leadSlice';

export const LeadSearchBar = createRecordPicker({
  place: leadReducer.places.leadList,
  display: displayItemFullname,
  title: 'Crm_Leads',
  isUntitled: true,
});
