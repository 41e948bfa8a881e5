import { useNavigation, useStoredRecord } from '@yav/core';
import { contactReducer } from '../contacts/contactSlice';
import { LiteContactCard } from '../partners/LiteContactCard';
import type { PartnerRecord } from '../partners/PartnerRecord';
import type { EventRecord } from './EventRecord';

export function EventContactCard({ event }: { event: EventRecord }) {
  const { navigate } = useNavigation();
  const { record: contact } = useStoredRecord<PartnerRecord>(
    contactReducer.places.contact,
    event.contactPartner?.id,
  );
  if (!contact) return null;
  return (
    <LiteContactCard
      contactFullname={contact.simpleFullName}
      fixedPhoneNumber={contact.fixedPhone}
      email={contact.emailAddress?.address}
      onPress={() => navigate('ContactDetailsScreen', { idContact: contact.id })}
    />
  );
}
