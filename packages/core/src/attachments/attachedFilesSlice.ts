import { createSlice } from '@reduxjs/toolkit';
import { type FileDetailsRequest, fetchFileDetails } from '../files/fetchFileDetails';
import type { MetaFile } from '../files/MetaFile';
import type { RecordReference } from '../server/RecordReference';
import { createServerAction } from '../store/createServerAction';
import { forgetOtherRecords, generateCountCases } from '../store/generateOwnedCases';
import { generateRecordCases } from '../store/generateRecordCases';
import { countAttachments, fetchAttachedFiles } from './attachmentApi';

export type AttachedFilesState = {
  loading: boolean;
  attachedFilesList: MetaFile[];
  /** null: the server couldn't tell. */
  attachments: number | null;
};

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

export const countAttachmentFiles = createServerAction<RecordReference>(
  'attachedFiles/countAttachmentFiles',
  {
    fetchFunction: countAttachments,
    action: 'Base_SliceAction_CountAttachedFiles',
    responseOptions: { returnTotal: true },
  },
);

const initialState: AttachedFilesState = { loading: false, attachedFilesList: [], attachments: 0 };

const attachedFilesSlice = createSlice({
  name: 'attachedFiles',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    const list = { loading: 'loading', record: 'attachedFilesList' };
    generateRecordCases(builder, getAttachedFiles, list);
    generateRecordCases(builder, getAttachedFilesDetails, list);
    generateCountCases(builder, countAttachmentFiles, 'attachments');
    forgetOtherRecords(
      builder,
      [getAttachedFiles, getAttachedFilesDetails],
      'attachedFilesList',
      [],
    );
    forgetOtherRecords(builder, [countAttachmentFiles], 'attachments', 0);
  },
});

export const attachedFilesReducer = attachedFilesSlice.reducer;
