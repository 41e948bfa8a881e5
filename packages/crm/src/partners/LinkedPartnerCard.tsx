import type { PartnerRecord } from './PartnerRecord';
import { PartnerRecordCard } from './PartnerRecordCard';
import { useOpenPartner } from './useOpenPartner';

/** The client or prospect that a contact or an event belongs to; it opens its details. */
export function LinkedPartnerCard({ partner }: { partner: PartnerRecord }) {
  const openPartner = useOpenPartner();
  return (
    <PartnerRecordCard
      partner={partner}
      partnerScoring={partner.isProspect ? partner.leadScoringSelect : null}
      onPress={() => openPartner(partner)}
    />
  );
}
