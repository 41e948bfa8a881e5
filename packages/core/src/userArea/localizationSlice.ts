/*
 * Reads the localizations through searchLocalization and keeps them in the store as
 * localizationList, with an empty list configured both for an answer without records and for a
 * failed read.
 */
import { createServerAction } from '../store/createServerAction';
import { createServerSlice } from '../store/createServerSlice';
import { searchLocalization } from './userAreaApi';

export const fetchLocalizations = createServerAction('localization/fetchLocalizations', {
  fetchFunction: searchLocalization,
  action: 'Auth_SliceAction_FetchLocalization',
  responseOptions: { isArrayResponse: true },
});

export const localizationReducer = createServerSlice('localization', {
  records: {
    localizationList: {
      action: fetchLocalizations,
      loading: 'loading',
      empty: [],
      failed: [],
    },
  },
});
