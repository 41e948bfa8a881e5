import { PartnerCard } from './PartnerCard';
import type { PartnerRecord } from './PartnerRecord';
import { useOpenPartner } from './useOpenPartner';

/** The client or prospect that a contact or an event belongs to; it opens its details. */
export function LinkedPartnerCard({ partner }: { partner: PartnerRecord }) {
  const openPartner = useOpenPartner();
  return (
    <PartnerCard
      partnerFullName={partner.simpleFullName}
      partnerReference={partner.partnerSeq}
      partnerScoring={partner.isProspect ? partner.leadScoringSelect : null}
      partnerAddress={partner.mainAddress?.fullName}
      partnerFixedPhone={partner.fixedPhone}
      partnerEmail={partner.emailAddress?.address}
      partnerPicture={partner.picture}
      onPress={() => openPartner(partner)}
    />
  );
}
