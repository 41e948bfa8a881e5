import { FormScreen, type ScreenProps } from '@yav/core';
import { InterventionHeader } from '../details/InterventionHeader';
import {
  createInterventionNote,
  interventionNoteReducer,
  updateInterventionNote,
} from './interventionNoteSlice';
import type { NoteRecord } from './NoteRecord';

export function InterventionNoteFormScreen({ route }: ScreenProps<'InterventionNoteFormScreen'>) {
  const { noteId, intervention } = route.params;
  return (
    <FormScreen<NoteRecord>
      formKey="intervention_interventionNote"
      place={interventionNoteReducer.places.interventionNote}
      id={noteId}
      getCreationValue={() => ({ partner: intervention.deliveredPartner })}
      opensReadonly
      header={<InterventionHeader intervention={intervention} />}
      actions={[
        {
          key: 'create-interventionNote',
          type: 'create',
          write: (interventionNote) => createInterventionNote({ interventionNote }),
        },
        {
          key: 'update-interventionNote',
          type: 'update',
          write: (interventionNote) => updateInterventionNote({ interventionNote }),
        },
      ]}
    />
  );
}
