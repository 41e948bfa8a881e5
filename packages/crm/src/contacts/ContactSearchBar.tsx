import { createRecordPicker, displayItemFullname, useSelector } from '@yav/core';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { contactReducer } from './contactSlice';

type FormValues = { partner?: PartnerRecord | null };

/**
 * The contacts of the client or prospect that the form around it has; outside of a form, of the one
 * that was looked at last.
 */
export const ContactSearchBar = createRecordPicker<
  PartnerRecord,
  { objectState?: FormValues | null }
>({
  place: contactReducer.places.contactList,
  display: displayItemFullname,
  title: 'Crm_Contacts',
  isUntitled: true,
  useSearch: ({ objectState }) => {
    const currentPartner = useSelector((state) => state.partner.partner);
    return { mainPartnerId: (objectState ? objectState.partner : currentPartner)?.id };
  },
});
