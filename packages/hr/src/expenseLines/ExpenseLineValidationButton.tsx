import { useTranslator } from '@yav/core';
import { Button, useThemeColor } from '@yav/ui';
import { REPORT_BUTTON_WIDTH, ReportButtonRow } from '../shared/ReportButtonRow';

type ExpenseLineValidationButtonProps = {
  selectedItems: number[];
  /** Goes on with the selected lines. */
  onOpen: () => void;
  /** Ends the selection. */
  onChangeMode: () => void;
};

export function ExpenseLineValidationButton({
  selectedItems,
  onOpen,
  onChangeMode,
}: ExpenseLineValidationButtonProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  return (
    <ReportButtonRow>
      <Button
        title={t('Base_Cancel')}
        iconName="x-lg"
        color={errorColor}
        width={REPORT_BUTTON_WIDTH}
        onPress={onChangeMode}
      />
      <Button
        title={t('Base_Add')}
        iconName="plus-lg"
        width={REPORT_BUTTON_WIDTH}
        disabled={selectedItems.length === 0}
        onPress={onOpen}
      />
    </ReportButtonRow>
  );
}
