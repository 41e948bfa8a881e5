/*
 * Loads the units through a search without arguments and keeps them as `unitList` in the store.
 */
import { createServerAction, createServerSlice, createStandardSearch } from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { RelatedRecord } from '../products/StockProductRecord';

export const searchUnit = () =>
  createStandardSearch<RelatedRecord>({
    model: MODEL.Unit,
    fieldKey: 'stock_unit',
    numberElementsByPage: null,
    provider: 'model',
  });

export const fetchUnit = createServerAction('unit/fetchUnit', {
  fetchFunction: searchUnit,
  action: 'Stock_SliceAction_FetchUnits',
  responseOptions: { isArrayResponse: true },
});

/**
 * Starts as an empty array, so a reader can go through the units before they have been fetched.
 */
export const unitReducer = createServerSlice('unit', {
  records: { unitList: { action: fetchUnit, loading: 'loadingUnit', empty: [] } },
});
