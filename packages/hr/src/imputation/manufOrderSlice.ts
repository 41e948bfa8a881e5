/*
 * Searches manufacturing orders and their operations, and keeps both lists in one slice. The slice
 * also holds the chosen order: a form sets it through updateManufOrder, and the operation picker
 * reads its id back as manufOrderId for the next search.
 */
import {
  createRecordSearch,
  createServerSlice,
  getEqualityCriteria,
  type ServerRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

type OrderSearch = { activeCompanyId?: number | null };
type OperationSearch = { manufOrderId?: number | null };

export const searchManufOrder = createRecordSearch<ServerRecord, OrderSearch>(
  'hr_manufOrder/searchManufOrder',
  {
    model: MODEL.ManufOrder,
    fieldKey: 'hr_manufOrder',
    action: 'Hr_SliceAction_FetchManufOrder',
    // Company 3 gives the criterion company.id = 3.
    getCriteria: ({ activeCompanyId }) => getEqualityCriteria({ 'company.id': activeCompanyId }),
  },
);

export const searchOperationOrder = createRecordSearch<ServerRecord, OperationSearch>(
  'hr_manufOrder/searchOperationOrder',
  {
    model: MODEL.OperationOrder,
    fieldKey: 'hr_operationOrder',
    action: 'Hr_SliceAction_FetchOperationOrder',
    // The path runs from the operation to its order, so order 12 leaves the operations whose
    // manufOrder.id is 12.
    getCriteria: ({ manufOrderId }) => getEqualityCriteria({ 'manufOrder.id': manufOrderId }),
  },
);

/**
 * The bare requests of the two searches, for use without dispatching the action.
 */
export const searchManufOrderApi = searchManufOrder.request;
export const searchOperationOrderApi = searchOperationOrder.request;

export const manufOrderReducer = createServerSlice('hr_manufOrder', {
  lists: {
    manufOrderList: { action: searchManufOrder, loading: 'loadingManufOrder' },
    operationOrderList: { action: searchOperationOrder, flags: 'OperationOrder' },
  },
  /** The order whose operations are offered; all operations without one. */
  values: { manufOrder: null as ServerRecord | null },
  actions: { updateManufOrder: (_, manufOrder: ServerRecord | null) => ({ manufOrder }) },
});

export const { updateManufOrder } = manufOrderReducer.actions;
