import { linkingProvider, useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type ReachCardProps = {
  /** Each is offered where it is known. */
  address?: string | null;
  phone?: string | null;
  children: ReactElement<{ style?: StyleProp<ViewStyle> }>;
  style?: StyleProp<ViewStyle>;
};

/** A partner's card with the ways to him: the map, the phone. */
export function ReachCard({ address, phone, children, style }: ReachCardProps) {
  const { t } = useTranslator();
  return (
    <ActionCard
      style={style}
      translator={t}
      actionList={[
        {
          iconName: 'geo-alt-fill',
          helper: t('Sale_OpenMap'),
          hidden: !address,
          onPress: () => address && linkingProvider.openMapApp(address),
        },
        {
          iconName: 'telephone-fill',
          helper: t('Sale_Call'),
          hidden: !phone,
          onPress: () => phone && linkingProvider.openCallApp(phone),
        },
      ]}
    >
      {children}
    </ActionCard>
  );
}
