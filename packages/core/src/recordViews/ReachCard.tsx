import { ActionCard } from '@yav/ui';
import type { ComponentProps } from 'react';
import { linkingProvider } from '../device/linkingProvider';
import type { TextKey } from '../translations/TextTable';
import { useTranslator } from '../translations/useTranslator';
import { checkNullString } from '../values/texts';

export type ReachCardProps = Pick<ComponentProps<typeof ActionCard>, 'children' | 'style'> & {
  /** Each way is offered where it is known. */
  address?: string | null;
  phone?: string | null;
  /** What the buttons say. */
  mapText: TextKey;
  callText: TextKey;
};

/** A card with the ways to whom it shows: the map, the phone. */
export function ReachCard({ address, phone, mapText, callText, ...card }: ReachCardProps) {
  const { t } = useTranslator();
  return (
    <ActionCard
      {...card}
      translator={t}
      actionList={[
        {
          iconName: 'geo-alt-fill',
          helper: t(mapText),
          hidden: checkNullString(address),
          onPress: () => linkingProvider.openMapApp(address),
        },
        {
          iconName: 'telephone-fill',
          helper: t(callText),
          hidden: checkNullString(phone),
          onPress: () => phone && linkingProvider.openCallApp(phone),
        },
      ]}
    />
  );
}
