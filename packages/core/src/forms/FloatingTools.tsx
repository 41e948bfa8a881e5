import { FloatingButton, useThemeColor } from '@yav/ui';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslator } from '../translations/useTranslator';
import type { ConfiguredFormAction, FormAction } from './getActionConfig';
import { useConfirmedLoss } from './useConfirmedLoss';

type FloatingToolsProps = {
  style?: StyleProp<ViewStyle>;
  hideIf?: boolean;
  isCreation?: boolean;
  isDirty?: boolean;
  /** An action is under way: no other counts until it has ended. */
  isRunning?: boolean;
  toggleReadonly: () => void;
  actions: ConfiguredFormAction[];
  onCreate: () => void;
  /** Gives the changes up, for a form that has no action for it. */
  onReset: () => void;
  /** Runs an action after the checks that it asks for. */
  onPressWrapper: (action: FormAction) => void;
  defaultOpenValue?: boolean;
};

/** The floating button that opens a form for editing, with the tools that change its record. */
export function FloatingTools({
  style,
  hideIf = false,
  isCreation = false,
  isDirty = false,
  isRunning = false,
  toggleReadonly,
  actions,
  onCreate,
  onReset,
  onPressWrapper,
  defaultOpenValue = false,
}: FloatingToolsProps) {
  const Colors = useThemeColor();
  const { t } = useTranslator();
  const { confirmLoss, question } = useConfirmedLoss(() => isDirty);
  if (hideIf) return null;

  const findAction = (type: FormAction['type']) =>
    actions.find((action) => action.type === type && !action.customComponent);
  const createAction = findAction('create');
  const deleteAction = findAction('delete');
  const resetAction = findAction('reset');
  // A copy has an id from the start, and yet its only save is a creation.
  const saveAction = isCreation ? createAction : (findAction('update') ?? createAction);

  const run = (action?: FormAction) => {
    if (action) onPressWrapper(action);
  };

  return (
    <>
      {question}
      <FloatingButton
        useCircleStyle
        isHorizontal
        expandable={false}
        iconName="pencil-fill"
        closeIconName="box-arrow-down-left"
        closeLabel={t('Base_StopEditing')}
        closeOnOutsideClick={false}
        defaultOpenValue={defaultOpenValue}
        onGlobalPress={toggleReadonly}
        style={style}
        actions={[
          {
            key: 'formAction_create',
            iconName: 'plus-lg',
            accessibilityLabel: t('Base_FormAction_Create'),
            color: Colors.infoColor,
            hideIf: !createAction,
            disabled: isRunning,
            onPress: () => confirmLoss(onCreate),
          },
          {
            key: 'formAction_save',
            iconName: 'floppy-fill',
            accessibilityLabel: t('Base_FormAction_Save'),
            color: Colors.successColor,
            indicator: isDirty,
            disabled: isRunning,
            onPress: () => run(saveAction),
          },
          {
            key: 'formAction_cancel',
            iconName: 'eraser-fill',
            accessibilityLabel: t('Base_FormAction_Reset'),
            color: Colors.cautionColor,
            closeOnPress: true,
            disabled: isRunning,
            onPress: () => confirmLoss(resetAction ? () => run(resetAction) : onReset),
          },
          {
            key: 'formAction_delete',
            iconName: 'trash-fill',
            color: Colors.errorColor,
            hideIf: !deleteAction,
            closeOnPress: true,
            disabled: isRunning,
            onPress: () => confirmLoss(() => run(deleteAction)),
          },
        ]}
      />
    </>
  );
}
