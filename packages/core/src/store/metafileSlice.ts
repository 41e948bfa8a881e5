import { type FileDetailsRequest, fetchFileDetails } from '../files/fetchFileDetails';
import { createServerAction } from './createServerAction';
import { createServerSlice } from './createServerSlice';

export const getFileDetails = createServerAction<FileDetailsRequest>('metafile/getFileDetails', {
  fetchFunction: fetchFileDetails,
  action: 'Base_SliceAction_FetchFilesDetails',
  responseOptions: { isArrayResponse: true },
});

export const metafileReducer = createServerSlice('metafile', {
  records: [{ action: getFileDetails, loading: 'loadingMetafile', record: 'metafile', empty: {} }],
});
