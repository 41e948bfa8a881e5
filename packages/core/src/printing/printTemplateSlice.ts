import { createSlice } from '@reduxjs/toolkit';
import { getSearchCriterias } from '../server/ObjectFieldsProvider';
import { createStandardSearch } from '../server/RequestBuilder';
import { createServerAction } from '../store/createServerAction';
import { generateInifiniteScrollCases } from '../store/generateInifiniteScrollCases';

type TemplateSearch = { searchValue?: string | null; page?: number; idList?: number[] };

const searchPrintingTemplateApi = ({ searchValue, page = 0, idList }: TemplateSearch) =>
  idList?.length
    ? createStandardSearch({
        model: 'com.zolvec.apps.base.db.PrintingTemplate',
        criteria: [
          getSearchCriterias('core_printTemplate', searchValue),
          { fieldName: 'id', operator: 'in', value: idList },
        ],
        fieldKey: 'core_printTemplate',
        page,
      })
    : Promise.resolve({ data: { data: [], total: 0 } });

export const searchPrintingTemplate = createServerAction<TemplateSearch>(
  'printingTemplate/searchPrintingTemplate',
  {
    fetchFunction: searchPrintingTemplateApi,
    action: 'Base_SliceAction_SearchPrintingTemplate',
    responseOptions: { isArrayResponse: true },
    errorOptions: { showErrorToast: false },
  },
);

const printTemplateSlice = createSlice({
  name: 'printingTemplate',
  initialState: { printTemplateList: [], moreLoading: false, isListEnd: false, loadingList: true },
  reducers: {},
  extraReducers: (builder) => {
    generateInifiniteScrollCases(builder, searchPrintingTemplate, {
      loading: 'loadingList',
      moreLoading: 'moreLoading',
      isListEnd: 'isListEnd',
      list: 'printTemplateList',
    });
  },
});

export const printTemplateReducer = printTemplateSlice.reducer;
