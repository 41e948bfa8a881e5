import { StoredPartnerCard } from '../partners/StoredPartnerCard';
import type { EventRecord } from './EventRecord';

export const EventPartnerCard = ({ event }: { event: EventRecord }) => (
  <StoredPartnerCard partnerId={event.partner?.id} />
);
