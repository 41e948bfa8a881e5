import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  type FollowUpContext,
  getChoiceCriteria,
  getEqualityCriteria,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { StockCorrectionRecord } from './StockCorrectionRecord';
import {
  createStockCorrection,
  updateStockCorrection,
  updateStockCorrectionTrackingNumber,
} from './stockCorrectionApi';

const corrections = { model: MODEL.StockCorrection, fieldKey: 'stock_stockCorrection' };

type CorrectionSearch = {
  stockLocationId?: number;
  productId?: number;
  /** The chosen status chips. */
  statusList?: { key: unknown }[];
};

export const searchStockCorrections = createRecordSearch<StockCorrectionRecord, CorrectionSearch>(
  'stockCorrection/searchStockCorrections',
  {
    ...corrections,
    action: 'Stock_SliceAction_SearchStockCorrections',
    getCriteria: ({ stockLocationId, productId, statusList }) => [
      ...getEqualityCriteria({ 'stockLocation.id': stockLocationId, 'product.id': productId }),
      ...getChoiceCriteria({ statusSelect: statusList }),
    ],
  },
);

export const fetchStockCorrection = createRecordFetch<StockCorrectionRecord>(
  'stockCorrection/fetchStockCorrection',
  { ...corrections, idName: 'id', action: 'Stock_SliceAction_FetchStockCorrection' },
);

export const searchStockCorrection = searchStockCorrections.request;
export const fetchStockCorrectionApi = fetchStockCorrection.request;

const readAgain = (
  { stockCorrectionId: id }: { stockCorrectionId: number },
  { dispatch }: FollowUpContext,
) => dispatch(fetchStockCorrection({ id }));

/** The list to which the user goes back after a write reads itself again. */
export const createCorrection = createServerAction('stockCorrection/createStockCorrection', {
  fetchFunction: createStockCorrection,
  action: 'Stock_SliceAction_CreateStockCorrection',
  responseOptions: { showToast: true },
});

export const updateCorrection = createServerAction('stockCorrection/updateStockCorrection', {
  fetchFunction: updateStockCorrection,
  action: 'Stock_SliceAction_UpdateStockCorrection',
  responseOptions: { showToast: true, isArrayResponse: false },
  afterRefusal: readAgain,
});

export const addTrackingNumberStockCorrection = createServerAction(
  'stockCorrection/addTrackingNumberStockCorrection',
  {
    fetchFunction: updateStockCorrectionTrackingNumber,
    action: 'Stock_SliceAction_AddTrackingNumberToStockCorrection',
    responseOptions: { showToast: true },
    afterCall: readAgain,
  },
);

export const stockCorrectionReducer = createServerSlice('stockCorrection', {
  lists: { stockCorrectionList: { action: searchStockCorrections, loading: 'loadingList' } },
  records: {
    stockCorrection: {
      action: fetchStockCorrection,
      loading: 'loading',
      shownIn: 'stockCorrectionList',
    },
  },
  actions: { clearStockCorrection: () => ({ stockCorrection: null }) },
});

export const { clearStockCorrection } = stockCorrectionReducer.actions;
