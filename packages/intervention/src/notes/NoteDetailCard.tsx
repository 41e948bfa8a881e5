import { useDispatch, useSaveOnce, useStoredFileActions, useTranslator } from '@yav/core';
import { ActionCard, useThemeColor } from '@yav/ui';
import { deleteInterventionNote } from './interventionNoteSlice';
import { NoteCard } from './NoteCard';
import type { NoteRecord } from './NoteRecord';

type NoteDetailCardProps = {
  note: NoteRecord;
  canDelete?: boolean;
  /** Else the form is only looked at. */
  canEdit?: boolean;
  onEdit: () => void;
};

/** A note with what can be done about it. */
export function NoteDetailCard({
  note,
  canDelete = true,
  canEdit = true,
  onEdit,
}: NoteDetailCardProps) {
  const { t } = useTranslator();
  const { errorColor } = useThemeColor();
  const { openFile } = useStoredFileActions();
  const dispatch = useDispatch();
  const { save: remove, isSaving } = useSaveOnce(() =>
    dispatch(deleteInterventionNote({ interventionNoteId: note.id })),
  );

  return (
    <ActionCard
      translator={t}
      actionList={[
        {
          iconName: 'arrows-angle-expand',
          helper: t('Intervention_OpenFile'),
          large: true,
          hidden: !note.metaFile,
          onPress: () => note.metaFile && openFile(note.metaFile),
        },
        {
          iconName: canEdit ? 'pencil-fill' : 'file-earmark-text',
          helper: t('Intervention_Edit'),
          onPress: onEdit,
        },
        {
          iconName: 'trash3-fill',
          iconColor: errorColor.background,
          helper: t('Intervention_Delete'),
          hidden: !canDelete,
          isWrite: true,
          disabled: isSaving,
          onPress: () => remove(),
        },
      ]}
    >
      <NoteCard {...note} />
    </ActionCard>
  );
}
