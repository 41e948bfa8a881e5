import { createSlice } from '@reduxjs/toolkit';
import type { ServerRecord } from '../server/ServerRecord';
import { createServerAction } from '../store/createServerAction';
import { searchLocalization } from './userAreaApi';

export type LocalizationState = { loading: boolean; localizationList: ServerRecord[] };

export const fetchLocalizations = createServerAction('localization/fetchLocalizations', {
  fetchFunction: searchLocalization,
  action: 'Auth_SliceAction_FetchLocalization',
  responseOptions: { isArrayResponse: true },
});

const localizationSlice = createSlice({
  name: 'localization',
  initialState: { loading: false, localizationList: [] } as LocalizationState,
  reducers: {},
  extraReducers: (builder) => {
    builder.addCase(fetchLocalizations.pending, (state) => {
      state.loading = true;
    });
    builder.addCase(fetchLocalizations.fulfilled, (state, { payload }) => {
      state.loading = false;
      state.localizationList = payload ?? [];
    });
  },
});

export const localizationReducer = localizationSlice.reducer;
