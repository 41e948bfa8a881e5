import type { ComponentProps } from 'react';
import { PartnerCard } from './PartnerCard';
import type { PartnerRecord } from './PartnerRecord';

type PartnerRecordCardProps = { partner: PartnerRecord } & Omit<
  ComponentProps<typeof PartnerCard>,
  'partnerFullName' | 'partnerReference' | 'partnerAddress' | 'partnerFixedPhone' | 'partnerEmail'
>;

/** What all kinds of partners show on their card; the rest is up to the kind. */
export const PartnerRecordCard = ({ partner, ...card }: PartnerRecordCardProps) => (
  <PartnerCard
    partnerFullName={partner.simpleFullName}
    partnerReference={partner.partnerSeq}
    partnerAddress={partner.mainAddress?.fullName}
    partnerFixedPhone={partner.fixedPhone}
    partnerEmail={partner.emailAddress?.address}
    partnerPicture={partner.picture}
    {...card}
  />
);
