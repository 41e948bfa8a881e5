import { useSaveOnce, useTranslator } from '@yav/core';
import { useThemeColor } from '@yav/ui';
import { useState } from 'react';

type EntryActions = {
  /** False where the user may only look. */
  canEdit: boolean;
  canDelete: boolean;
  onEdit?: () => void;
  /** Gives the promise of the write. */
  onDelete?: () => unknown;
};

/** What stands beside an entry in a list: the way into its form, and its deletion. */
export function useEntryActions({ canEdit, canDelete, onEdit, onDelete }: EntryActions) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  // Until the list has been read again the card still stands there.
  const [isDeleted, setIsDeleted] = useState(false);
  const { save: remove, isSaving } = useSaveOnce(
    () => onDelete?.(),
    () => setIsDeleted(true),
  );
  const disabled = isSaving || isDeleted;
  return [
    {
      iconName: canEdit ? 'pencil-fill' : 'file-earmark-text',
      helper: t(canEdit ? 'Hr_Edit' : 'Hr_See'),
      disabled,
      onPress: onEdit,
    },
    {
      iconName: 'trash3-fill',
      iconColor: errorColor.background,
      helper: t('Hr_Delete'),
      hidden: !canDelete,
      isWrite: true,
      disabled,
      onPress: () => remove(),
    },
  ];
}
