/*
 * Tracks the two uploads, navigation and translations, in one state with a shared loading flag and
 * the last message. Either upload raises the flag when it starts and lowers it when it settles.
 * Only a finished translation upload writes the message, which then stays until clearMessage is
 * dispatched or the next such upload finishes.
 */
import { createAsyncThunk, createSlice, isAnyOf } from '@reduxjs/toolkit';
import { postTranslations } from '../languages/postTranslations';
import { createServerAction } from '../store/createServerAction';
import type { TranslationTable } from '../translations/formatResources';
import { postNavigation } from './userAreaApi';

/** The uploads of an administrator. */
export type ConfigState = { loading: boolean; message: string | null };

export const uploadNavigationTools = createServerAction('base/uploadNavigationTools', {
  fetchFunction: postNavigation,
  action: 'Auth_SliceAction_UploadNavigationTools',
  responseOptions: { isArrayResponse: false, showToast: true },
});

export const uploadTranslations = createAsyncThunk(
  'base/uploadTranslations',
  ({ language, translations }: { language: string; translations: TranslationTable }) =>
    postTranslations(language, translations),
);

const configSlice = createSlice({
  name: 'config',
  initialState: { loading: false, message: null } as ConfigState,
  reducers: {
    clearMessage: (state) => {
      state.message = null;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(uploadTranslations.fulfilled, (state, { payload }) => {
      state.loading = false;
      // An answer without a message clears the one left by an earlier upload.
      state.message = payload ?? null;
    });
    // Redux Toolkit demands that matchers come after every addCase, so a new case belongs above
    // this call.
    builder.addMatcher(
      isAnyOf(uploadTranslations.pending, uploadNavigationTools.pending),
      (state) => {
        state.loading = true;
      },
    );
    builder.addMatcher(
      isAnyOf(
        uploadTranslations.rejected,
        uploadNavigationTools.fulfilled,
        uploadNavigationTools.rejected,
      ),
      (state) => {
        state.loading = false;
      },
    );
  },
});

export const { clearMessage } = configSlice.actions;
export const configReducer = configSlice.reducer;
