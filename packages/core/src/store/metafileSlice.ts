import { createSlice } from '@reduxjs/toolkit';
import { type FileDetailsRequest, fetchFileDetails } from '../files/fetchFileDetails';
import { createServerAction } from './createServerAction';
import { generateRecordCases } from './generateRecordCases';

export const getFileDetails = createServerAction<FileDetailsRequest>('metafile/getFileDetails', {
  fetchFunction: fetchFileDetails,
  action: 'Base_SliceAction_FetchFilesDetails',
  responseOptions: { isArrayResponse: true },
});

const metafileSlice = createSlice({
  name: 'metafile',
  initialState: { loadingMetafile: false, metafile: {} },
  reducers: {},
  extraReducers: (builder) => {
    generateRecordCases(builder, getFileDetails, {
      loading: 'loadingMetafile',
      record: 'metafile',
    });
  },
});

export const metafileReducer = metafileSlice.reducer;
