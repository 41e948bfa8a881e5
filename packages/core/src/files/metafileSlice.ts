import { createServerAction } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import { type FileDetailsRequest, fetchFileDetails } from './fetchFileDetails';

export const getFileDetails = createServerAction<FileDetailsRequest>('metafile/getFileDetails', {
  fetchFunction: fetchFileDetails,
  action: 'Base_SliceAction_FetchFilesDetails',
  responseOptions: { isArrayResponse: true },
});

export const metafileReducer = createServerSlice('metafile', {
  records: {
    metafile: {
      action: getFileDetails,
      loading: 'loadingMetafile',
      empty: {},
      owner: ['listFiles', 'isMetaFile'],
    },
  },
});
