/*
 * Picks the customer of an equipment among clients and prospects, shown by full name and without a
 * title of its own.
 */
import { createRecordPicker, displayItemFullname } from '@yav/core';
import { clientAndProspectReducer } from './clientAndProspectSlice';

export const ClientProspectSearchBar = createRecordPicker({
  place: clientAndProspectReducer.places.clientAndProspectList,
  display: displayItemFullname,
  title: 'Intervention_Customer',
  isUntitled: true,
});
