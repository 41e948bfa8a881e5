import { SaveButton, type ServerRecord, type StoreAction, useTranslator } from '@yav/core';
import { Button, ButtonRow, useThemeColor } from '@yav/ui';
import { type ReactNode, useState } from 'react';
import { REPORT_STATUS } from './REPORT_STATUS';
import type { RefusalPopupProps } from './RefusalPopup';
import { useMayValidate } from './useMayValidate';

type ValidationButtonsProps = {
  report: { employee?: ServerRecord | null };
  /** As the report is shown. */
  statusSelect?: number | null;
  validate: () => StoreAction;
  /** Draws the pop-up that refuses the report. */
  renderRefusal: (popup: Omit<RefusalPopupProps, 'onValidate'>) => ReactNode;
};

/** For who may decide on a report that waits for it; nothing for others, or once it is decided. */
export function ValidationButtons({
  report,
  statusSelect,
  validate,
  renderRefusal,
}: ValidationButtonsProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const mayValidate = useMayValidate();
  const [isRefusing, setIsRefusing] = useState(false);
  if (statusSelect !== REPORT_STATUS.WaitingValidation || !mayValidate(report)) return null;
  return (
    <ButtonRow>
      <Button
        title={t('Hr_Refuse')}
        iconName="x-lg"
        color={errorColor}
        width="45%"
        onPress={() => setIsRefusing(true)}
      />
      <SaveButton title={t('Hr_Validate')} iconName="check-lg" width="45%" write={validate} />
      {renderRefusal({ isOpen: isRefusing, onCancel: () => setIsRefusing(false) })}
    </ButtonRow>
  );
}
