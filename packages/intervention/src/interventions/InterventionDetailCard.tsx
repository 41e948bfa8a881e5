/*
 * Wraps the card of an intervention in a ReachCard, which receives the address and one phone
 * number of the contact. The whole record is spread into the inner card, so a field added there
 * needs no change here.
 */
import { checkNullString, ReachCard } from '@yav/core';
import { InterventionCard } from './InterventionCard';
import type { InterventionRecord } from './InterventionRecord';

type InterventionDetailCardProps = {
  intervention: InterventionRecord;
  isCopyCard?: boolean;
  onPress?: () => void;
};

/** An intervention in a list, with the ways to get there and to call the customer. */
export function InterventionDetailCard({
  intervention,
  isCopyCard,
  onPress,
}: InterventionDetailCardProps) {
  const phones = [intervention.contact?.mobilePhone, intervention.contact?.fixedPhone];
  // The mobile number comes first and the fixed one stands in when it is empty. With neither, or
  // without a contact, phone is undefined.
  const phone = phones.find((number) => !checkNullString(number));

  return (
    <ReachCard
      address={intervention.address?.fullName}
      phone={phone}
      mapText="Intervention_OpenMap"
      callText="Intervention_OpenPhone"
    >
      <InterventionCard {...intervention} isCopyCard={isCopyCard} onPress={onPress} />
    </ReachCard>
  );
}
