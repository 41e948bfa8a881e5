import { createServerAction, createServerSlice } from '@yav/core';
import { searchStockLocationsFilter } from './stockLocationApi';

const locationSearch = {
  fetchFunction: searchStockLocationsFilter,
  action: 'Stock_SliceAction_FilterStockLocations',
  responseOptions: { isArrayResponse: true },
} as const;

export const searchStockLocations = createServerAction('stockLocation/searchStockLocations', {
  ...locationSearch,
});

/** For the second location picker of a screen, which offers a list of its own. */
export const filterSecondStockLocations = createServerAction(
  'stockLocation/filterSecondStockLocations',
  { ...locationSearch },
);

export const stockLocationReducer = createServerSlice('stockLocation', {
  lists: {
    stockLocationList: { action: searchStockLocations, flags: 'StockLocation' },
    stockLocationListMultiFilter: {
      action: filterSecondStockLocations,
      flags: 'StockLocationMultiFilter',
    },
  },
});
