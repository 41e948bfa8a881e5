import { usePermitted, useTranslator } from '@yav/core';
import { Button } from '@yav/ui';
import { MODEL } from '../models/MODEL';

type TimerDeclareButtonProps = { setIsAlertVisible: (isVisible: boolean) => void };

export function TimerDeclareButton({ setIsAlertVisible }: TimerDeclareButtonProps) {
  const { t } = useTranslator();
  const { canCreate } = usePermitted({ modelName: MODEL.Timesheet });
  if (!canCreate) return null;
  return (
    <Button
      title={t('Base_Declare')}
      iconName="calendar-check"
      onPress={() => setIsAlertVisible(true)}
    />
  );
}
