import { useStoredRecord } from '@yav/core';
import { LinkedPartnerCard } from '../partners/LinkedPartnerCard';
import type { PartnerRecord } from '../partners/PartnerRecord';
import { partnerReducer } from '../partners/partnerSlice';
import type { EventRecord } from './EventRecord';

export function EventPartnerCard({ event }: { event: EventRecord }) {
  const { record: partner } = useStoredRecord<PartnerRecord>(
    partnerReducer.places.partner,
    event.partner?.id,
  );
  return partner ? <LinkedPartnerCard partner={partner} /> : null;
}
