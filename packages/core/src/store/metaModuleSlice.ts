import { createSlice } from '@reduxjs/toolkit';
import { createStandardSearch } from '../server/RequestBuilder';
import { createServerAction } from './createServerAction';

export type MetaModule = { name: string; moduleVersion: string };

export type MetaModuleState = { loading: boolean; metaModules: MetaModule[] | null | undefined };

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

const metaModuleSlice = createSlice({
  name: 'metaModule',
  initialState: { loading: false, metaModules: [] } as MetaModuleState,
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchMetaModules.pending, (state) => {
      state.loading = true;
    });
    builder.addCase(fetchMetaModules.fulfilled, (state, { payload }) => {
      state.loading = false;
      state.metaModules = payload;
    });
  },
});

export const metaModuleReducer = metaModuleSlice.reducer;
