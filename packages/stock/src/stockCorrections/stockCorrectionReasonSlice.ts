import { createRecordSearch, createServerSlice } from '@yav/core';
import { MODEL } from '../models/MODEL';

export const fetchStockCorrectionReasons = createRecordSearch(
  'stockCorrectionReason/fetchStockCorrectionReason',
  {
    model: MODEL.StockCorrectionReason,
    fieldKey: 'stock_stockCorrectionReason',
    action: 'Stock_SliceAction_FetchStockCorrectionReasons',
    isWhole: true,
  },
);

export const searchStockCorrectionReason = () => fetchStockCorrectionReasons.request({});

export const stockCorrectionReasonReducer = createServerSlice('stockCorrectionReason', {
  records: {
    stockCorrectionReasonList: {
      action: fetchStockCorrectionReasons,
      loading: 'loadingReasons',
      empty: [],
    },
  },
});
