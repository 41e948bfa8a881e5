import type { ScreenProps } from '@yav/core';
import { PartnerFormScreen } from '../partners/PartnerFormScreen';
import { contactReducer, updateContact } from './contactSlice';

export const ContactFormScreen = ({ route }: ScreenProps<'ContactFormScreen'>) => (
  <PartnerFormScreen
    formKey="crm_contact"
    place={contactReducer.places.contact}
    id={route.params.idContact}
    action={{
      key: 'update-contact',
      write: updateContact,
      after: (navigation, { id }) => navigation.navigate('ContactDetailsScreen', { idContact: id }),
    }}
  />
);
