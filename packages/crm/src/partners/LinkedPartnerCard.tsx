import type { StyleProp, ViewStyle } from 'react-native';
import type { PartnerRecord } from './PartnerRecord';
import { PartnerRecordCard } from './PartnerRecordCard';
import { useOpenPartner } from './useOpenPartner';

type LinkedPartnerCardProps = { partner: PartnerRecord; style?: StyleProp<ViewStyle> };

/** The client or prospect that a contact or an event belongs to; it opens its details. */
export function LinkedPartnerCard({ partner, style }: LinkedPartnerCardProps) {
  const openPartner = useOpenPartner();
  return (
    <PartnerRecordCard
      partner={partner}
      partnerScoring={partner.isProspect ? partner.leadScoringSelect : null}
      style={style}
      onPress={() => openPartner(partner)}
    />
  );
}
