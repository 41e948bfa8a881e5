/*
 * Shows the two buttons under a running selection of expense lines: one gives the selection up,
 * the other goes on with it. It keeps no state of its own; the caller owns the selected ids and
 * acts on both presses.
 */
import { useTranslator } from '@yav/core';
import { Button, ButtonRow, useThemeColor } from '@yav/ui';

type ExpenseLineValidationButtonProps = {
  /**
   * Only the length is read: an empty list disables the add button, so onOpen isn't reached with
   * nothing selected.
   */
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
    <ButtonRow>
      <Button
        title={t('Base_Cancel')}
        iconName="x-lg"
        color={errorColor}
        width="45%"
        onPress={onChangeMode}
      />
      <Button
        title={t('Base_Add')}
        iconName="plus-lg"
        width="45%"
        disabled={selectedItems.length === 0}
        onPress={onOpen}
      />
    </ButtonRow>
  );
}
