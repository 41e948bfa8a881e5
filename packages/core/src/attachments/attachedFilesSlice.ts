/*
 * Holds the files shown for a record or a given list, and the number of a record's attachments, in
 * one slice. Two actions fill the same list, so a view reads one place whichever way its files
 * were found. The count has its own action and fails on its own, without touching the list.
 */
import { type FileDetailsRequest, fetchFileDetails } from '../files/fetchFileDetails';
import type { MetaFile } from '../files/MetaFile';
import type { RecordReference } from '../server/RecordReference';
import { createServerAction } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import { countAttachments, fetchAttachedFiles } from './attachmentApi';

/**
 * The count is 0 before the first answer as well as for a record without files; null comes only
 * from a failed read.
 */
export type AttachedFilesState = {
  loading: boolean;
  attachedFilesList: MetaFile[];
  /** null: the server couldn't tell. */
  attachments: number | null;
};

/**
 * Takes two requests: one for the record's attachments, a second for their details, which are what
 * ends up in the list.
 */
export const getAttachedFiles = createServerAction<RecordReference>(
  'attachedFiles/getAttachedFiles',
  {
    fetchFunction: fetchAttachedFiles,
    action: 'Base_SliceAction_FetchAttachedFiles',
    responseOptions: { isArrayResponse: true },
  },
);

/** Fills the same list with files that the caller knows. */
export const getAttachedFilesDetails = createServerAction<FileDetailsRequest>(
  'attachedFiles/getAttachedFilesDetails',
  {
    fetchFunction: fetchFileDetails,
    action: 'Base_SliceAction_FetchFilesDetails',
    responseOptions: { isArrayResponse: true },
  },
);

/**
 * Asks for the total where the two reads above ask for an array; the rows of the reply are of no
 * use here.
 */
export const countAttachmentFiles = createServerAction<RecordReference>(
  'attachedFiles/countAttachmentFiles',
  {
    fetchFunction: countAttachments,
    action: 'Base_SliceAction_CountAttachedFiles',
    responseOptions: { returnTotal: true },
  },
);

/** The files and the count of one record, or files that the caller knows. */
export const attachedFilesReducer = createServerSlice('attachedFiles', {
  records: {
    attachedFilesList: {
      action: [getAttachedFiles, getAttachedFilesDetails],
      loading: 'loading',
      empty: [],
      owner: ['model', 'modelId', 'listFiles'],
    },
    attachments: {
      action: countAttachmentFiles,
      empty: 0,
      failed: null,
      owner: ['model', 'modelId'],
    },
  },
});
