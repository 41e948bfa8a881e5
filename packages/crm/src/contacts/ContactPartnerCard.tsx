import type { PartnerRecord } from '../partners/PartnerRecord';
import { StoredPartnerCard } from '../partners/StoredPartnerCard';

export const ContactPartnerCard = ({ contact }: { contact: PartnerRecord }) => (
  <StoredPartnerCard partnerId={contact.mainPartner?.id} />
);
