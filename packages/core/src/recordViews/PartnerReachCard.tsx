import type { ServerRecord } from '../values/records';
import { PartnerCard } from './PartnerCard';
import { ReachCard, type ReachCardProps } from './ReachCard';

type PartnerReachCardProps = Pick<ReachCardProps, 'mapText' | 'callText' | 'style'> & {
  partner?: ServerRecord | null;
  isContact?: boolean;
};

/** Whom a record is for. One goes to the client, and calls the contact. */
export function PartnerReachCard({ partner, isContact = false, ...card }: PartnerReachCardProps) {
  if (partner?.id == null) return null;
  return (
    <ReachCard
      {...card}
      address={partner.mainAddress?.fullName}
      phone={isContact ? partner.mobilePhone || partner.fixedPhone : null}
    >
      <PartnerCard
        id={partner.id}
        picture={partner.picture}
        name={isContact ? partner.simpleFullName : partner.name}
        code={partner.partnerSeq}
        jobName={partner.jobTitleFunction?.name}
        isContact={isContact}
      />
    </ReachCard>
  );
}
