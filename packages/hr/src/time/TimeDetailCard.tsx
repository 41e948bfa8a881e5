import { useTranslator } from '@yav/core';
import { ActionCard } from '@yav/ui';
import { useEntryActions } from '../shared/useEntryActions';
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
  const actions = useEntryActions({ canEdit, canDelete: showTrash, onEdit, onDelete });
  return (
    <ActionCard translator={t} actionList={isActions ? actions : null}>
      <TimeCard {...card} />
    </ActionCard>
  );
}
