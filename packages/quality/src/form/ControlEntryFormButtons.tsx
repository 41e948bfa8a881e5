import { ConfirmationPopup, useTranslator } from '@yav/core';
import { Button, closeKeyboard, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ControlEntry, type FillingMethod } from './ControlEntry';
import { NavigationButton } from './NavigationButton';

type ControlEntryFormButtonsProps = {
  mode: FillingMethod;
  canPrevious: boolean;
  canNext: boolean;
  isFirstItem: boolean;
  isLastItem: boolean;
  handlePrevious: () => void;
  handleNext: () => void;
  readonly: boolean;
  /** Given by the form, as soon as its fields are there: saves the line. */
  onPress?: () => void;
  /** Given by the form: a save is under way, whose line must stay. */
  disabled?: boolean;
  /** Given by the form: whether something was typed that isn't saved. */
  hasEdits?: () => boolean;
};

/** A number reaches the form only once its field has lost the focus, which takes the phone a moment. */
const FOCUS_LOSS = 50;

/** The steps through the lines, and the save of the one on the screen. */
export function ControlEntryFormButtons({
  mode,
  canPrevious,
  canNext,
  isFirstItem,
  isLastItem,
  handlePrevious,
  handleNext,
  readonly,
  onPress,
  disabled = false,
  hasEdits = () => false,
}: ControlEntryFormButtonsProps) {
  const { t } = useTranslator();
  const { successColor } = useThemeColor();
  const [pendingStep, setPendingStep] = useState<() => void>();
  const leaveLine = (step: () => void) => {
    closeKeyboard();
    setTimeout(() => (hasEdits() ? setPendingStep(() => step) : step()), FOCUS_LOSS);
  };
  const icons = ControlEntry.getMethodIcons(mode);
  return (
    <View style={styles.buttons}>
      <ConfirmationPopup
        visible={pendingStep !== undefined}
        handleClose={() => setPendingStep(undefined)}
        handleConfirm={() => {
          setPendingStep(undefined);
          pendingStep?.();
        }}
      />
      <View style={styles.steps}>
        <NavigationButton
          position="left"
          icon={isFirstItem ? icons?.categoryIcon : icons?.subCategoryIcon}
          disabled={disabled || !canPrevious}
          onPress={() => leaveLine(handlePrevious)}
        />
        <NavigationButton
          position="right"
          icon={isLastItem ? icons?.categoryIcon : icons?.subCategoryIcon}
          disabled={disabled || !canNext}
          onPress={() => leaveLine(handleNext)}
        />
      </View>
      {!readonly && (
        <Button
          iconName="check-lg"
          accessibilityLabel={t('Base_Save')}
          color={successColor}
          disabled={disabled || !onPress}
          onPress={onPress}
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
