import { useNavigation } from '@yav/core';
import { PartnerInfoCard } from '../partners/PartnerInfoCard';
import type { OpportunityRecord } from './OpportunityRecord';

/** The client or prospect; one that is both opens as a prospect. */
export function OpportunityPartnerCard({ opportunity }: { opportunity: OpportunityRecord }) {
  const { navigate } = useNavigation();
  const { partner } = opportunity;
  const openPartner = () => {
    if (partner?.isProspect) navigate('ProspectDetailsScreen', { idProspect: partner.id });
    else if (partner?.isCustomer) navigate('ClientDetailsScreen', { idClient: partner.id });
  };
  return (
    <PartnerInfoCard
      fullName={partner?.simpleFullName}
      partnerSeq={partner?.partnerSeq}
      picture={partner?.picture}
      onPress={openPartner}
    />
  );
}
