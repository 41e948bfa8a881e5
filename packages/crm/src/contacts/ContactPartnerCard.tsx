import { useStoredRecord } from '@yav/core';
import { LinkedPartnerCard } from '../partners/LinkedPartnerCard';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { partnerReducer } from '../partners/partnerSlice';

/** The client or prospect of a contact. */
export function ContactPartnerCard({ contact }: { contact: PartnerRecord }) {
  const { record: partner } = useStoredRecord<PartnerRecord>(
    partnerReducer.places.partner,
    contact.mainPartner?.id,
  );
  return partner ? <LinkedPartnerCard partner={partner} /> : null;
}
