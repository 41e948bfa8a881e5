import type { StyleProp, ViewStyle } from 'react-native';
import type { SalePartner } from '../orders/SaleOrderRecord';
import { ReachCard } from '../shared/ReachCard';
import { PartnerCard } from './PartnerCard';

type PartnerActionCardProps = {
  partner?: SalePartner | null;
  isContact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Whom an order is for. One goes to the client, and calls the contact. */
export function PartnerActionCard({ partner, isContact = false, style }: PartnerActionCardProps) {
  if (partner?.id == null) return null;
  return (
    <ReachCard
      style={style}
      address={partner.mainAddress?.fullName}
      phone={isContact ? partner.mobilePhone || partner.fixedPhone : null}
    >
      <PartnerCard
        id={partner.id}
        isContact={isContact}
        picture={partner.picture}
        name={isContact ? partner.simpleFullName : partner.name}
        code={partner.partnerSeq}
        jobName={partner.jobTitleFunction?.name}
      />
    </ReachCard>
  );
}
