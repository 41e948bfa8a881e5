import { createRecordPicker, type ServerRecord } from '@yav/core';
import { displayPartner } from './displayPartner';
import { partnerReducer } from './partnerSlice';

const { clientList, supplierList } = partnerReducer.places;

/** Offers customers and prospects, else suppliers. */
export const PartnerSearchBar = createRecordPicker<ServerRecord, { isClient?: boolean }>({
  place: ({ isClient = true }) => (isClient ? clientList : supplierList),
  display: displayPartner,
  title: 'Stock_Customer',
  isUntitled: true,
});
