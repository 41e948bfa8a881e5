import {
  type RecordCardProps,
  RecordList,
  type RecordListTable,
  recordFilter,
  useNavigation,
  usePermitted,
  useSelector,
  useTranslator,
} from '@yav/core';
import { memo, useMemo } from 'react';
import { InterventionHeader } from '../details/InterventionHeader';
import type { InterventionRecord } from '../interventions/InterventionRecord';
import { MODEL } from '../models/MODEL';
import { InterventionNoteTypePicker } from './InterventionNoteTypePicker';
import { interventionNoteReducer } from './interventionNoteSlice';
import { NoteDetailCard } from './NoteDetailCard';
import type { NoteRecord } from './NoteRecord';

const NoteRow = memo(({ record: note, onOpen }: RecordCardProps<NoteRecord>) => {
  const { readonly, canDelete } = usePermitted({ modelName: MODEL.InterventionNote });
  return (
    <NoteDetailCard
      note={note}
      canDelete={canDelete}
      canEdit={!readonly}
      onEdit={() => onOpen(note)}
    />
  );
});

const NOTES: RecordListTable<NoteRecord, InterventionRecord> = {
  place: interventionNoteReducer.places.interventionNoteList,
  Card: NoteRow,
  placeholder: 'Base_Search',
  displayRecord: ({ metaFile, description }) => metaFile?.fileName ?? description ?? '',
  keepsFound: true,
  filters: [recordFilter('noteTypeId', InterventionNoteTypePicker)],
  useOpening: (intervention) => {
    const { navigate } = useNavigation();
    return useMemo(
      () => ({
        openRecord: ({ id }: NoteRecord) =>
          navigate('InterventionNoteFormScreen', { noteId: id, intervention }),
      }),
      [navigate, intervention],
    );
  },
};

/** What is to be known about the customer of an intervention. */
export function NoteView({ intervention }: { intervention: InterventionRecord }) {
  const { t } = useTranslator();
  const { navigate } = useNavigation();
  const { canCreate } = usePermitted({ modelName: MODEL.InterventionNote });
  const actions = useMemo(
    () =>
      canCreate
        ? [
            {
              iconName: 'plus',
              title: t('Intervention_CreateNote'),
              onPress: () => navigate('InterventionNoteFormScreen', { intervention }),
            },
          ]
        : [],
    [t, navigate, canCreate, intervention],
  );
  return (
    <RecordList
      table={NOTES}
      owner={intervention}
      search={{ deliveredPartnerId: intervention.deliveredPartner?.id }}
      occasion={useSelector((state) => state.intervention_interventionNote.noteDeletions)}
      foldedHeader={<InterventionHeader intervention={intervention} />}
      actions={actions}
    />
  );
}
