import { createServerAction, createServerSlice } from '@yav/core';
import { searchAvailableProductsApi, searchStockLocationLine } from './stockLocationLineApi';

export const fetchStockLocationLine = createServerAction(
  'stockLocationLine/fetchStockLocationLines',
  {
    fetchFunction: searchStockLocationLine,
    action: 'Stock_SliceAction_FetchStockLocationLines',
    responseOptions: { isArrayResponse: true },
  },
);

export const searchAvailableProducts = createServerAction(
  'stockLocationLine/searchAvailableProducts',
  {
    fetchFunction: searchAvailableProductsApi,
    action: 'Stock_SliceAction_SearchAvailableProducts',
    responseOptions: { isArrayResponse: true },
  },
);

export const stockLocationLineReducer = createServerSlice('stockLocationLine', {
  lists: {
    stockLocationLine: { action: fetchStockLocationLine },
    availableProducts: {
      action: searchAvailableProducts,
      flags: 'AvailableProducts',
      owner: 'stockLocationId',
    },
  },
});
