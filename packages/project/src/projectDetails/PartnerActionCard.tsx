import { linkingProvider, type ServerRecord, useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { PartnerCard } from './PartnerCard';

type PartnerActionCardProps = {
  partner?: ServerRecord | null;
  isContact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Whom the project is for: a contact to be called, a client to be found on the map. */
export function PartnerActionCard({ partner, isContact = false, style }: PartnerActionCardProps) {
  const { t } = useTranslator();
  if (partner?.id == null) return null;
  const phone = partner.mobilePhone || partner.fixedPhone;
  const { mainAddress } = partner;
  return (
    <ActionCard
      style={style}
      translator={t}
      actionList={[
        {
          iconName: 'telephone-fill',
          helper: t('Project_Call'),
          hidden: !isContact || !phone,
          onPress: () => linkingProvider.openCallApp(phone),
        },
        {
          iconName: 'geo-alt-fill',
          helper: t('Project_OpenMap'),
          hidden: mainAddress == null,
          onPress: () => linkingProvider.openMapApp(mainAddress?.fullName),
        },
      ]}
    >
      <PartnerCard
        id={partner.id}
        picture={partner.picture}
        name={isContact ? partner.simpleFullName : partner.name}
        code={partner.partnerSeq}
        jobName={partner.jobTitleFunction?.name}
        isContact={isContact}
      />
    </ActionCard>
  );
}
