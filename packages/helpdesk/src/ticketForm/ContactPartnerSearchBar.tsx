import {
  createRecordPicker,
  displayItemFullname,
  type InForm,
  type ServerRecord,
  useDispatch,
  useReturnEffect,
  useSelector,
} from '@yav/core';
import { customerReducer, getCustomerbyId } from './customerSlice';

const NO_CONTACTS: [] = [];

/**
 * Those of the form's customer, if it has one. The store keeps one customer for all forms: whoever
 * comes back to his reads his own again.
 */
function useContacts({ objectState }: InForm) {
  const dispatch = useDispatch();
  const customer = useSelector((state) => state.helpdesk_customer.formCustomer);
  const isLoading = useSelector((state) => state.helpdesk_customer.loadingFormCustomer);
  const customerId = objectState?.customerPartner?.id;
  const isForeign = objectState !== undefined && customer?.id !== customerId;
  useReturnEffect(() => {
    if (isForeign) dispatch(getCustomerbyId({ customerId }));
  });
  if (isForeign) return isLoading && customerId != null ? 'awaited' : null;
  return customer && (customer.contactPartnerSet ?? NO_CONTACTS);
}

/** Offers the contacts of the form's customer; without one every partner. */
export const ContactPartnerSearchBar = createRecordPicker<ServerRecord, InForm>({
  place: customerReducer.places.customerContactList,
  display: displayItemFullname,
  title: 'Helpdesk_ContactPartner',
  useRecords: useContacts,
});
