import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getChoiceCriteria,
  getEqualityCriteria,
  getTypes,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import type { InventoryRecord } from './InventoryRecord';
import { modifyDescriptionInventory, updateInventoryStatus } from './inventoryApi';

const inventories = { model: MODEL.Inventory, fieldKey: 'stock_inventory' };

type InventorySearch = {
  stockLocationId?: number;
  /** The chosen status chips. */
  statusList?: { key: unknown }[];
};

export const searchInventories = createRecordSearch<InventoryRecord, InventorySearch>(
  'inventories/searchInventories',
  {
    ...inventories,
    action: 'Stock_SliceAction_FilterInventory',
    getCriteria: ({ stockLocationId, statusList }) => {
      const { Draft, Canceled } = getTypes().Inventory.statusSelect;
      return [
        { fieldName: 'statusSelect', operator: '!=', value: Draft },
        { fieldName: 'statusSelect', operator: '!=', value: Canceled },
        ...getEqualityCriteria({ 'stockLocation.id': stockLocationId }),
        ...getChoiceCriteria({ statusSelect: statusList }),
      ];
    },
  },
);

export const fetchInventoryById = createRecordFetch<InventoryRecord>(
  'inventories/fetchInventoryById',
  { ...inventories, idName: 'inventoryId', action: 'Stock_SliceAction_FetchInventoryById' },
);

export const searchInventoryFilter = searchInventories.request;
export const fetchInventory = fetchInventoryById.request;

export const modifyDescription = createServerAction('inventories/modifyDescription', {
  fetchFunction: modifyDescriptionInventory,
  action: 'Stock_SliceAction_ModifyInventoryDescritption',
  responseOptions: { showToast: true, isArrayResponse: false },
  readAfter: ({ inventoryId }, { dispatch }) => dispatch(fetchInventoryById({ inventoryId })),
});

export const updateInventory = createServerAction('inventories/updateInventory', {
  fetchFunction: updateInventoryStatus,
  action: 'Stock_SliceAction_UpdateInventoryStatus',
  responseOptions: { showToast: true, isArrayResponse: false },
  // Not waited for: the user goes on to the next screen, which shows what is read.
  afterCall: ({ inventoryId }, { dispatch }) => {
    dispatch(fetchInventoryById({ inventoryId, isWritten: true }));
  },
});

export const inventoryReducer = createServerSlice('inventory', {
  lists: { inventoryList: { action: searchInventories, loading: 'loadingList' } },
  records: {
    inventory: {
      action: fetchInventoryById,
      loading: 'loading',
      writes: [modifyDescription, updateInventory],
      shownIn: 'inventoryList',
    },
  },
});
