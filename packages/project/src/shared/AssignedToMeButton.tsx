import { useTranslator } from '@yav/core';
import { ToggleButton } from '@yav/ui';

type AssignedToMeButtonProps = { isActive: boolean; onPress: (isActive: boolean) => void };

export function AssignedToMeButton(props: AssignedToMeButtonProps) {
  const { t } = useTranslator();
  const buttonConfig = {
    iconName: 'person-fill',
    width: 44,
    accessibilityLabel: t('Base_AssignedToMe'),
  };
  return <ToggleButton {...props} buttonConfig={buttonConfig} />;
}
