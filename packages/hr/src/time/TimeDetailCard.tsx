import { useSaveOnce, useTranslator } from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { useState } from 'react';
import { TimeCard, type TimeCardProps } from './TimeCard';

type TimeDetailCardProps = TimeCardProps & {
  isActions?: boolean;
  /** False where the user may only look. */
  canEdit?: boolean;
  showTrash?: boolean;
  onEdit?: () => void;
  /** Gives the promise of the write. */
  onDelete?: () => unknown;
};

/** Time that was spent, with what can be done about it. */
export function TimeDetailCard({
  isActions = true,
  canEdit = true,
  showTrash = true,
  onEdit,
  onDelete,
  ...card
}: TimeDetailCardProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  // Until the list has been read again the card still stands there.
  const [isDeleted, setIsDeleted] = useState(false);
  const { save, isSaving } = useSaveOnce(
    () => onDelete?.(),
    () => setIsDeleted(true),
  );
  const actions = [
    {
      iconName: canEdit ? 'pencil-fill' : 'file-earmark-text',
      helper: t(canEdit ? 'Hr_Edit' : 'Hr_See'),
      disabled: isSaving || isDeleted,
      onPress: onEdit,
    },
    {
      iconName: 'trash3-fill',
      iconColor: errorColor.background,
      helper: t('Hr_Delete'),
      hidden: !showTrash,
      disabled: isSaving || isDeleted,
      onPress: () => save(),
    },
  ];
  return (
    <ActionCard translator={t} actionList={isActions ? actions : null}>
      <TimeCard {...card} />
    </ActionCard>
  );
}
