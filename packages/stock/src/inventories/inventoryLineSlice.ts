import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { InventoryLineRecord } from './InventoryRecord';
import { addTrackingNumber, createInventoryLine, updateInventoryLineDetails } from './inventoryApi';
import { fetchInventoryById } from './inventorySlice';

const lines = { model: MODEL.InventoryLine, fieldKey: 'stock_inventoryLine' };

export const fetchInventoryLines = createRecordSearch<
  InventoryLineRecord,
  { inventoryId?: number }
>('inventoryLines/fetchInventoryLines', {
  ...lines,
  owner: { inventoryId: 'inventory.id' },
  hasTotal: true,
  action: 'Stock_SliceAction_FetchInventoryLines',
});

export const fetchInventoryLine = createRecordFetch<InventoryLineRecord>(
  'inventoryLines/fetchInventoryLine',
  { ...lines, idName: 'inventoryLineId', action: 'Stock_SliceAction_FetchInventoryLine' },
);

export const searchInventoryLines = fetchInventoryLines.request;
export const fetchInventoryLineApi = fetchInventoryLine.request;

type LineCount = Parameters<typeof updateInventoryLineDetails>[0] & { inventoryId: number };

/** What is read after it isn't waited for: the count is saved, and the user may go on. */
export const updateInventoryLine = createServerAction<LineCount>(
  'inventoryLines/updateInventoryLine',
  {
    fetchFunction: ({ inventoryId, ...count }) => updateInventoryLineDetails(count),
    action: 'Stock_SliceAction_UpdateInventoryLine',
    responseOptions: { showToast: true },
    afterSuccess: ({ inventoryId }, { dispatch }) => {
      dispatch(fetchInventoryLines({ inventoryId }));
    },
    afterCall: ({ inventoryLineId }, { dispatch }) => {
      dispatch(fetchInventoryLine({ inventoryLineId }));
    },
  },
);

/** It raises the version of the inventory, with which the next line is sent. */
export const createNewInventoryLine = createServerAction('inventoryLines/createNewInventoryLine', {
  fetchFunction: createInventoryLine,
  action: 'Stock_SliceAction_CreateInventoryLine',
  responseOptions: { showToast: true },
  afterCall: ({ inventoryId }, { dispatch }) => {
    dispatch(fetchInventoryById({ inventoryId }));
  },
});

export const addTrackingNumberToInventoryLine = createServerAction(
  'inventoryLines/addTrackingNumber',
  {
    fetchFunction: addTrackingNumber,
    action: 'Stock_SliceAction_AddTrackingNumberToInventoryLine',
    responseOptions: { showToast: true },
    afterCall: ({ inventoryLineId }, { dispatch }) =>
      dispatch(fetchInventoryLine({ inventoryLineId })),
  },
);

export const inventoryLineReducer = createServerSlice('inventoryLine', {
  lists: {
    inventoryLineList: {
      action: fetchInventoryLines,
      loading: 'loadingInventoryLines',
      total: 'totalNumberLines',
    },
  },
  records: {
    inventoryLine: {
      action: fetchInventoryLine,
      loading: 'loadingInventoryLine',
      empty: {},
      shownIn: 'inventoryLineList',
    },
  },
});
