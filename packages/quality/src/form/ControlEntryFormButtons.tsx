import { useConfirmedLoss, useFreshButton, useTranslator } from '@yav/core';
import { Button, useThemeColor } from '@yav/ui';
import { StyleSheet, View } from 'react-native';
import { ControlEntry, type FillingMethod } from './ControlEntry';
import type { LineFormHandle } from './LineFormFrame';
import { NavigationButton } from './NavigationButton';

type ControlEntryFormButtonsProps = {
  mode: FillingMethod;
  /** The one on the screen. */
  lineId: number;
  canPrevious: boolean;
  canNext: boolean;
  isFirstItem: boolean;
  isLastItem: boolean;
  handlePrevious: () => void;
  handleNext: () => void;
  readonly: boolean;
  /** There as soon as the line has its fields. */
  form?: LineFormHandle;
};

/** The steps through the lines, and the save of the one on the screen. */
export function ControlEntryFormButtons({
  mode,
  lineId,
  canPrevious,
  canNext,
  isFirstItem,
  isLastItem,
  handlePrevious,
  handleNext,
  readonly,
  form,
}: ControlEntryFormButtonsProps) {
  const { t } = useTranslator();
  const { successColor } = useThemeColor();
  const { confirmLoss, question } = useConfirmedLoss(() => form?.hasEdits() ?? false);
  // A save is under way, whose line must stay.
  const disabled = form?.isBusy ?? false;
  // The line that a save leads to comes under the finger.
  const isFresh = useFreshButton(form && lineId);
  const icons = ControlEntry.getMethodIcons(mode);
  return (
    <View style={styles.buttons}>
      {question}
      <View style={styles.steps}>
        <NavigationButton
          position="left"
          icon={isFirstItem ? icons?.categoryIcon : icons?.subCategoryIcon}
          disabled={disabled || !canPrevious}
          onPress={() => confirmLoss(handlePrevious)}
        />
        <NavigationButton
          position="right"
          icon={isLastItem ? icons?.categoryIcon : icons?.subCategoryIcon}
          disabled={disabled || !canNext}
          onPress={() => confirmLoss(handleNext)}
        />
      </View>
      {!readonly && (
        <Button
          iconName="check-lg"
          accessibilityLabel={t('Base_Save')}
          color={successColor}
          disabled={disabled || !form || isFresh}
          onPress={form?.save}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { width: '100%' },
  steps: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
});
