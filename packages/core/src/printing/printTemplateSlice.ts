import { createSlice } from '@reduxjs/toolkit';
import { getIdCriteria } from '../server/getIdCriteria';
import { nothingToAsk } from '../server/nothingToAsk';
import { getSearchCriterias } from '../server/ObjectFieldsProvider';
import { createStandardSearch } from '../server/RequestBuilder';
import { createServerAction } from '../store/createServerAction';
import { generateInifiniteScrollCases } from '../store/generateInifiniteScrollCases';
import type { ListPlace } from '../store/places';
import type { ServerRecord } from '../values/records';

type TemplateSearch = { searchValue?: string | null; page?: number; idList?: number[] };

const searchPrintingTemplateApi = ({ searchValue, page = 0, idList }: TemplateSearch) => {
  const offered = getIdCriteria(idList);
  return offered
    ? createStandardSearch({
        model: 'com.zolvec.apps.base.db.PrintingTemplate',
        criteria: [getSearchCriterias('core_printTemplate', searchValue), ...offered],
        fieldKey: 'core_printTemplate',
        page,
      })
    : nothingToAsk();
};

export const searchPrintingTemplate = createServerAction<TemplateSearch>(
  'printingTemplate/searchPrintingTemplate',
  {
    fetchFunction: searchPrintingTemplateApi,
    action: 'Base_SliceAction_SearchPrintingTemplate',
    responseOptions: { isArrayResponse: true },
    errorOptions: { showErrorToast: false },
  },
);

export const PRINT_TEMPLATES: ListPlace<ServerRecord> = {
  storeKey: 'printTemplate',
  list: 'printTemplateList',
  loading: 'loadingList',
  moreLoading: 'moreLoading',
  isListEnd: 'isListEnd',
  search: searchPrintingTemplate,
  searchPage: searchPrintingTemplate,
};

const printTemplateSlice = createSlice({
  name: 'printTemplate',
  initialState: { printTemplateList: [], moreLoading: false, isListEnd: false, loadingList: true },
  reducers: {},
  extraReducers: (builder) =>
    generateInifiniteScrollCases(builder, searchPrintingTemplate, PRINT_TEMPLATES),
});

export const printTemplateReducer = printTemplateSlice.reducer;
