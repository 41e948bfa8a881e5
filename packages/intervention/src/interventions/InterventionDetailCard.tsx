import { checkNullString, linkingProvider, useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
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
  const { t } = useTranslator();
  const address = intervention.address?.fullName;
  const phones = [intervention.contact?.mobilePhone, intervention.contact?.fixedPhone];
  const phone = phones.find((number) => !checkNullString(number)) ?? '';

  return (
    <ActionCard
      translator={t}
      actionList={[
        {
          iconName: 'geo-alt-fill',
          helper: t('Intervention_OpenMap'),
          hidden: checkNullString(address),
          onPress: () => linkingProvider.openMapApp(address),
        },
        {
          iconName: 'telephone-fill',
          helper: t('Intervention_OpenPhone'),
          hidden: phone === '',
          onPress: () => linkingProvider.openCallApp(phone),
        },
      ]}
    >
      <InterventionCard {...intervention} isCopyCard={isCopyCard} onPress={onPress} />
    </ActionCard>
  );
}
