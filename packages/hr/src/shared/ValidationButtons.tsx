import {
  SaveButton,
  type ServerRecord,
  type StoreAction,
  useDispatch,
  useTranslator,
} from '@yav/core';
import { Button, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { REPORT_STATUS } from './REPORT_STATUS';
import { RefusalPopup } from './RefusalPopup';
import { REPORT_BUTTON_WIDTH, ReportButtonRow } from './ReportButtonRow';
import { useMayValidate } from './useMayValidate';

type ValidationButtonsProps = {
  report: { employee?: ServerRecord | null };
  /** As the report is shown. */
  statusSelect?: number | null;
  validate: () => StoreAction;
  refuse: (reason: string) => StoreAction;
};

/** For who may decide on a report that waits for it; nothing for others, or once it is decided. */
export function ValidationButtons({
  report,
  statusSelect,
  validate,
  refuse,
}: ValidationButtonsProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const dispatch = useDispatch();
  const mayValidate = useMayValidate();
  const [isRefusing, setIsRefusing] = useState(false);
  if (statusSelect !== REPORT_STATUS.WaitingValidation || !mayValidate(report)) return null;
  return (
    <ReportButtonRow>
      <Button
        title={t('Hr_Refuse')}
        iconName="x-lg"
        color={errorColor}
        width={REPORT_BUTTON_WIDTH}
        onPress={() => setIsRefusing(true)}
      />
      <SaveButton
        title={t('Hr_Validate')}
        iconName="check-lg"
        width={REPORT_BUTTON_WIDTH}
        write={validate}
      />
      <RefusalPopup
        isOpen={isRefusing}
        onValidate={(reason) => dispatch(refuse(reason))}
        onCancel={() => setIsRefusing(false)}
      />
    </ReportButtonRow>
  );
}
