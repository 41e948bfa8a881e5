import { removeRecord, writeRecord } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { NoteRecord } from './NoteRecord';

type Note = { interventionNote: Partial<NoteRecord> };

const createWrite =
  (description: string) =>
  ({
    // The server keeps account of these itself.
    interventionNote: { createdOn, createdBy, updatedOn, updatedBy, ...interventionNote },
  }: Note) =>
    writeRecord({
      model: MODEL.InterventionNote,
      data: interventionNote,
      isIdInUrl: true,
      method: 'post',
      description,
    });

export const createInterventionNote = createWrite('create intervention note');
export const updateInterventionNote = createWrite('update intervention note');

export const deleteInterventionNote = ({ interventionNoteId }: { interventionNoteId: number }) =>
  removeRecord({
    model: MODEL.InterventionNote,
    id: interventionNoteId,
    description: 'delete intervention note',
  });
