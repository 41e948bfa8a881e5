import {
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  type SelectedChip,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { CatalogRecord } from './CatalogRecord';
import * as catalogApi from './catalogApi';

export const fetchCatalog = createRecordSearch<CatalogRecord, { statusList?: SelectedChip[] }>(
  'catalog/fetchCatalog',
  {
    model: MODEL.Catalog,
    fieldKey: 'crm_catalog',
    getCriteria: ({ statusList }) => getChoiceCriteria({ 'catalogType.id': statusList }),
    action: 'Crm_SliceAction_FetchCatalog',
  },
);

export const fetchCatalogType = createRecordSearch('catalog/fetchCatalogType', {
  model: MODEL.CatalogType,
  fieldKey: 'crm_catologType',
  isWhole: true,
  action: 'Crm_SliceAction_FetchCatalogType',
});

export const searchCatalog = fetchCatalog.request;
export const getCatalogType = fetchCatalogType.request;

export const createCatalog = createServerAction('catalog/createCatalog', {
  fetchFunction: catalogApi.createCatalog,
  action: 'Crm_SliceAction_CreateCatalog',
  isWrite: true,
});

export const catalogReducer = createServerSlice('catalog', {
  lists: { catalogList: { action: fetchCatalog, loading: 'loadingCatalog' } },
  records: {
    catalogTypeList: { action: fetchCatalogType, loading: 'loadingCatalogType', empty: [] },
  },
});
