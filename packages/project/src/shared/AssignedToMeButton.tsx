import { useTranslator } from '@yav/core';
import { ToggleButton } from '@yav/ui';

type AssignedToMeButtonProps = { isActive: boolean; onPress: (isActive: boolean) => void };

export function AssignedToMeButton(props: AssignedToMeButtonProps) {
  const { t } = useTranslator();
  const buttonConfig = {
    iconName: 'person-fill',
    width: 44,
    accessibilityLabel: t('Base_AssignedToMe'),
    // The list that opens beside it makes the row higher.
    style: { alignSelf: 'flex-start' as const },
  };
  return <ToggleButton {...props} buttonConfig={buttonConfig} />;
}
