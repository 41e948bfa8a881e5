import { createRecordPicker, displayItemFullname } from '@yav/core';
import { partnerReducer } from './partnerSlice';

/** Clients, prospects and suppliers. */
export const PartnerSearchBar = createRecordPicker({
  place: partnerReducer.places.partnerList,
  display: displayItemFullname,
  title: 'Crm_Partner',
});
