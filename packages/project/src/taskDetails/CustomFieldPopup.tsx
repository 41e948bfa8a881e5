/*
 * Shows a popup in which the custom fields of one task are changed and sent to the server. The
 * form reads and updates the task by its id, and closeAfterSuccess decides afterwards whether the
 * popup may go. Cancelling takes another path, which asks first through confirmLoss. The question
 * element has to be rendered inside the popup for that.
 */
import { CustomFieldForm, type TextKey, useConfirmedScreenLoss, useTranslator } from '@yav/core';
import { Alert } from '@yav/ui';
import { useWindowDimensions } from 'react-native';
import { MODEL } from '../models/MODEL';

type CustomFieldPopupProps = {
  visible: boolean;
  titleKey: TextKey;
  /** The field of the task that holds the values. */
  fieldType: string;
  projectTaskId: number;
  onClose: () => void;
  onSave: () => void;
};

/** Changes the custom fields of a task. It closes when the server has them. */
export function CustomFieldPopup({
  visible,
  titleKey,
  fieldType,
  projectTaskId,
  onClose,
  onSave,
}: CustomFieldPopupProps) {
  const { t } = useTranslator();
  const { height } = useWindowDimensions();
  const { confirmLoss, question } = useConfirmedScreenLoss();
  // Runs after the update. Without a saved object it stops here, so a failed save leaves the popup
  // open. Otherwise the owner is told to refresh before the popup is closed.
  const closeAfterSuccess = (saved?: object) => {
    if (!saved) return;
    onSave();
    onClose();
  };
  return (
    <Alert
      visible={visible}
      title={t(titleKey)}
      translator={t}
      cancelButtonConfig={{ showInHeader: true, onPress: () => confirmLoss(onClose) }}
      style={{ height: height * 0.8, maxHeight: height * 0.8 }}
    >
      {question}
      <CustomFieldForm
        model={MODEL.ProjectTask}
        modelId={projectTaskId}
        fieldType={fieldType}
        hideFormBackground
        hideButtonBackground
        additionalActions={[
          {
            key: 'validateChanges',
            type: 'update',
            useDefaultAction: true,
            postActions: closeAfterSuccess,
          },
        ]}
      />
    </Alert>
  );
}
