import { useTranslator } from '@yav/core';
import { InfoBubble, useThemeColor } from '@yav/ui';

/** Marks a question that isn't meant for the customer. */
export function PrivateBubble() {
  const { t } = useTranslator();
  return (
    <InfoBubble
      iconName="lock"
      badgeColor={useThemeColor().secondaryColor_dark}
      coloredBubble={false}
      indication={t('Intervention_PrivateQuestion')}
      position="left"
    />
  );
}
