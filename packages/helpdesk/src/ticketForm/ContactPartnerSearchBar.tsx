import {
  createRecordPicker,
  displayItemFullname,
  type LooseRecord,
  type ServerRecord,
  useDispatch,
  useReturnEffect,
  useSelector,
} from '@yav/core';
import { customerReducer, getCustomerbyId } from './customerSlice';

type InForm = { objectState?: LooseRecord };

/** The store keeps one customer for all forms: whoever comes back to his reads his own again. */
function useFormCustomer({ objectState }: InForm) {
  const dispatch = useDispatch();
  const customer = useSelector((state) => state.helpdesk_customer.formCustomer);
  const customerId = objectState?.customerPartner?.id;
  const isForeign = objectState !== undefined && customer?.id !== customerId;
  useReturnEffect(() => {
    if (isForeign) dispatch(getCustomerbyId({ customerId }));
  });
  return isForeign ? null : customer;
}

/** Offers the contacts of the form's customer; without one every partner. */
export const ContactPartnerSearchBar = createRecordPicker<ServerRecord, InForm>({
  place: customerReducer.places.customerContactList,
  display: displayItemFullname,
  title: 'Helpdesk_ContactPartner',
  useRecords: (form) => {
    const customer = useFormCustomer(form);
    return customer && (customer.contactPartnerSet ?? NO_CONTACTS);
  },
});

const NO_CONTACTS: [] = [];
