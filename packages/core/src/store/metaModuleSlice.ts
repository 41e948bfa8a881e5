import { createStandardSearch } from '../server/RequestBuilder';
import { createServerAction } from './createServerAction';
import { createServerSlice } from './createServerSlice';

export type MetaModule = { name: string; moduleVersion: string };

const getAllMetaModules = () =>
  createStandardSearch({
    model: 'com.zolvec.meta.db.MetaModule',
    fieldKey: 'core_module',
    numberElementsByPage: null,
    page: 0,
    provider: 'model',
  });

export const fetchMetaModules = createServerAction<object | void, MetaModule[]>(
  'metaModule/fetchMetaModules',
  {
    fetchFunction: getAllMetaModules,
    action: 'Base_SliceAction_FetchMetaModule',
    responseOptions: { isArrayResponse: true },
  },
);

export const metaModuleReducer = createServerSlice('metaModule', {
  records: { metaModules: { action: fetchMetaModules, loading: 'loading', empty: [] } },
});
