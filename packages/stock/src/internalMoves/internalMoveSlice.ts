import {
  checkNullString,
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
  getTypes,
  handlerApiCall,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { MoveSearch } from '../moveLines/MoveSearch';
import { createMoveWrite } from '../moveLines/moveWrites';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import {
  createInternalStockMove,
  modifyInternalMoveNotes,
  type NewInternalMove,
  realizeInternalMoveApi,
} from './internalMoveApi';

const moves = { model: MODEL.StockMove, fieldKey: 'stock_internalMove' };

type InternalMoveSearch = MoveSearch & {
  fromStockLocationId?: number;
  toStockLocationId?: number;
};

export const searchInternalMoves = createRecordSearch<StockMoveRecord, InternalMoveSearch>(
  'internalMove/searchInternalMoves',
  {
    ...moves,
    action: 'Stock_SliceAction_FilterInternalMoves',
    getCriteria: ({ fromStockLocationId, toStockLocationId, statusList }) => {
      const { StockLocation, StockMove } = getTypes();
      return [
        ...getEqualityCriteria({
          'fromStockLocation.typeSelect': StockLocation.typeSelect.internal,
          'toStockLocation.typeSelect': StockLocation.typeSelect.internal,
          typeSelect: StockMove.typeSelect.internal,
          'fromStockLocation.id': fromStockLocationId,
          'toStockLocation.id': toStockLocationId,
        }),
        ...getChoiceCriteria({ statusSelect: statusList }),
      ];
    },
  },
);

export const fetchInternalMove = createRecordFetch<StockMoveRecord>(
  'internalMove/fetchInternalMove',
  { ...moves, idName: 'internalMoveId', action: 'Stock_SliceAction_FetchInternalMove' },
);

export const searchInternalMoveFilter = searchInternalMoves.request;
export const fetchInternalMoveApi = fetchInternalMove.request;

/** The move is realized as soon as it is created. */
export const createInternalMove = createServerAction<NewInternalMove & { notes?: string }>(
  'internalMove/createInternalMove',
  {
    fetchFunction: createInternalStockMove,
    action: 'Stock_SliceAction_CreateInternalMove',
    responseOptions: { isArrayResponse: false, showToast: true },
    afterSuccess: ({ notes }, { result, getState }) =>
      result?.id != null &&
      !checkNullString(notes) &&
      handlerApiCall({
        fetchFunction: modifyInternalMoveNotes,
        data: { internalMoveId: result.id, version: result.version, notes: notes as string },
        action: 'Stock_SliceAction_ModifyInternalMoveNotes',
        getState,
        isWrite: true,
      }),
  },
);

export const realizeInternalMove = createMoveWrite('internalMove/realizeInternalMove', {
  fetchFunction: realizeInternalMoveApi,
  action: 'Stock_SliceAction_RealizeInternalMove',
  fetchMove: fetchInternalMove,
});

export const internalMoveReducer = createServerSlice('internalMove', {
  lists: { internalMoveList: { action: searchInternalMoves, loading: 'loadingInternalMoveList' } },
  records: {
    internalMove: {
      action: fetchInternalMove,
      loading: 'loadingInternalMove',
      shownIn: 'internalMoveList',
    },
  },
});
