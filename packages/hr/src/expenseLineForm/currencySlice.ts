import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const searchCurrencies = createRecordSearch('currency/searchCurrencies', {
  model: MODEL.Currency,
  fieldKey: 'hr_currency',
  action: 'Hr_SliceAction_FetchCurrencies',
});

export const searchCurrenciesApi = searchCurrencies.request;

export const currencyReducer = createServerSlice('currency', {
  lists: {
    currencyList: { action: searchCurrencies, flags: 'Currencies' },
  },
});
