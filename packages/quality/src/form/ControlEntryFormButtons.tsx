import { useTranslator } from '@yav/core';
import { Button, useThemeColor } from '@yav/ui';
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
};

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
}: ControlEntryFormButtonsProps) {
  const { t } = useTranslator();
  const { successColor } = useThemeColor();
  const icons = ControlEntry.getMethodIcons(mode);
  return (
    <View style={styles.buttons}>
      <View style={styles.steps}>
        <NavigationButton
          position="left"
          icon={isFirstItem ? icons?.categoryIcon : icons?.subCategoryIcon}
          disabled={disabled || !canPrevious}
          onPress={handlePrevious}
        />
        <NavigationButton
          position="right"
          icon={isLastItem ? icons?.categoryIcon : icons?.subCategoryIcon}
          disabled={disabled || !canNext}
          onPress={handleNext}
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
