import { linkingProvider, useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SalePartner } from '../orders/SaleOrderRecord';
import { PartnerCard } from './PartnerCard';

type PartnerActionCardProps = {
  partner?: SalePartner | null;
  isContact?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Whom an order is for, with the ways to him: the client's place, the contact's phone. */
export function PartnerActionCard({ partner, isContact = false, style }: PartnerActionCardProps) {
  const { t } = useTranslator();
  if (partner?.id == null) return null;
  const phone = partner.mobilePhone || partner.fixedPhone;
  const address = partner.mainAddress?.fullName;

  return (
    <ActionCard
      style={style}
      translator={t}
      actionList={[
        {
          iconName: 'telephone-fill',
          helper: t('Sale_Call'),
          hidden: !isContact || !phone,
          onPress: () => phone && linkingProvider.openCallApp(phone),
        },
        {
          iconName: 'geo-alt-fill',
          helper: t('Sale_OpenMap'),
          hidden: !address,
          onPress: () => address && linkingProvider.openMapApp(address),
        },
      ]}
    >
      <PartnerCard
        id={partner.id}
        isContact={isContact}
        picture={partner.picture}
        name={isContact ? partner.simpleFullName : partner.name}
        code={partner.partnerSeq}
        jobName={partner.jobTitleFunction?.name}
      />
    </ActionCard>
  );
}
