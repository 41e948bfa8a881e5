import { createRecordPicker, displayItemFullname } from '@yav/core';
import { partnerReducer } from './partnerSlice';

export const ClientProspectSearchBar = createRecordPicker({
  place: partnerReducer.places.clientAndProspectList,
  display: displayItemFullname,
  title: 'Crm_ClientProspect',
});
