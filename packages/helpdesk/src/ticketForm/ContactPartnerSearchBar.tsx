import { createRecordPicker, displayItemFullname, useSelector } from '@yav/core';
import { customerReducer } from './customerSlice';

/** Offers the contacts of the form's customer; without one every partner. */
export const ContactPartnerSearchBar = createRecordPicker({
  place: customerReducer.places.customerContactList,
  display: displayItemFullname,
  title: 'Helpdesk_ContactPartner',
  useRecords: () => {
    const customer = useSelector((state) => state.helpdesk_customer.formCustomer);
    return customer && (customer.contactPartnerSet ?? NO_CONTACTS);
  },
});

const NO_CONTACTS: [] = [];
