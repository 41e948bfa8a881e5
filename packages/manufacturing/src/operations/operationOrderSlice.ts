/*
 * Reads operations from the server, changes their status and holds the results in the
 * `operationOrder` state. Reads come as a filtered list, as the planning around a day, or as one
 * operation by its id. A status change runs in three steps: it reads the operation for its
 * version, sends the new status with it, and fetches the operation again for the screen. The slice
 * at the end binds each action to the part of the state that its answer fills.
 */
import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getActionApi,
  getChoiceCriteria,
  getEqualityCriteria,
  getNextMonth,
  getPreviousMonth,
  i18nProvider,
  type SelectedChip,
  sendInTurn,
  updateAgendaItems,
} from '@yav/core';
import { readDate } from '@yav/ui';
import { MODEL } from '../models/MODEL';
import { getStatusValues, LISTED_STATUSES } from '../models/statuses';
import { refuse } from '../shared/refuse';
import type { OperationOrderRecord } from './OperationOrderRecord';

type Id = number | null;

type OperationSearch = {
  manufOrderId?: Id;
  statusList?: SelectedChip[];
  workCenterId?: Id;
  machineId?: Id;
};

/**
 * `version` may be missing or out of date, as `updateNewestOperation` puts the one it has just
 * read in its place.
 */
type StatusChange = {
  operationOrderId: number;
  version?: number;
  /** One of `OperationOrder.statusSelect`. */
  status: number;
};

/**
 * Spread into each search and fetch below, so that they ask for the same model and fields.
 */
const operations = { model: MODEL.OperationOrder, fieldKey: 'manufacturing_operationOrder' };

export const fetchOperationOrders = createRecordSearch<OperationOrderRecord, OperationSearch>(
  'OperationOrder/fetchOperationOrders',
  {
    ...operations,
    action: 'Manufacturing_SliceAction_FetchOperationOrders',
    // The status is asked for twice. The first criterion keeps the list to the statuses 3 to 6, so
    // that drafts, canceled and merged operations stay out even when no chip is chosen; the last
    // one narrows it to the chosen chips. The numbers are looked up within the call, when the
    // types have been merged.
    getCriteria: ({ manufOrderId, statusList, workCenterId, machineId }) => [
      ...getChoiceCriteria({
        statusSelect: getStatusValues('OperationOrder', LISTED_STATUSES).map((key) => ({ key })),
      }),
      ...getEqualityCriteria({
        'manufOrder.id': manufOrderId,
        'workCenter.id': workCenterId,
        'machine.id': machineId,
      }),
      ...getChoiceCriteria({ statusSelect: statusList }),
    ],
  },
);

/** What is planned around a day: from a month before it to a month after it. */
const getPlanningWindow = (date: Date) => ({
  from: getPreviousMonth(date),
  to: getNextMonth(date),
});

export const fetchPlannedOperationOrder = createRecordSearch<OperationOrderRecord, Date>(
  'OperationOrder/fetchPlannedOperationOrder',
  {
    ...operations,
    sortKey: 'manufacturing_operationOrderPlanning',
    numberElementsByPage: null,
    action: 'Manufacturing_SliceAction_FetchPlannedOperationOrders',
    getCriteria: (date) => {
      const { from, to } = getPlanningWindow(date);
      const startsBefore = {
        fieldName: 'plannedStartDateT',
        operator: '<=' as const,
        value: to.toISOString(),
      };
      // Finds what overlaps the window. Around 15 March, from mid-February to mid-April, an
      // operation from 1 February to 1 March is found by its end, and one from 1 February to 1 May
      // is found too. One that starts on 1 May is not, as both branches need a start before the
      // window closes.
      return [
        {
          operator: 'or',
          // An operation without an end counts by its start.
          criteria: ['plannedStartDateT', 'plannedEndDateT'].map((fieldName) => ({
            operator: 'and' as const,
            criteria: [
              { fieldName, operator: '>=' as const, value: from.toISOString() },
              startsBefore,
            ],
          })),
        },
      ];
    },
  },
);

/** The newest answer speaks for its window: what it lacks there was moved or removed. */
export function gatherPlannedOperations(
  found: OperationOrderRecord[] | null,
  held: OperationOrderRecord[],
  date: Date,
): OperationOrderRecord[] {
  const { from, to } = getPlanningWindow(date);
  // Drops the held operations that start in the window, both bounds included as in the search,
  // since the answer brings back those that still belong there. One that starts outside, or has no
  // start, is kept: its absence from the answer does not prove it gone.
  const others = held.filter(({ plannedStartDateT }) => {
    const start = readDate(plannedStartDateT);
    return !start || start < from || start > to;
  });
  return updateAgendaItems(others, found);
}

/**
 * The work periods have to be asked for by name, with `startedBy` to tell the users apart. Without
 * them the clock of a running operation would show Ready and 0.
 */
export const fetchOperationOrderById = createRecordFetch<OperationOrderRecord, 'operationOrderId'>(
  'OperationOrder/fetchOperationOrder',
  {
    ...operations,
    idName: 'operationOrderId',
    relatedFields: {
      operationOrderDurationList: ['startingDateTime', 'stoppingDateTime', 'startedBy'],
      prodProcessLine: ['objectDescriptionList'],
    },
    action: 'Manufacturing_SliceAction_FetchOperationOrderById',
  },
);

export const searchOperationOrderFilter = fetchOperationOrders.request;
export const getPlannedOperationOrder = fetchPlannedOperationOrder.request;
/**
 * Used below to read the newest version just before a status change.
 */
export const fetchOperationOrder = fetchOperationOrderById.request;

/**
 * The request calls the field `status` and the record `statusSelect`; `matchers` links the two and
 * names the record that the change belongs to.
 */
export const updateOperationOrderStatus = ({ operationOrderId, version, status }: StatusChange) =>
  getActionApi().send({
    url: `ws/yav/operation-order/${operationOrderId}`,
    method: 'put',
    body: { version, status },
    description: 'update operation order status',
    matchers: {
      id: operationOrderId,
      modelName: MODEL.OperationOrder,
      fields: { status: 'statusSelect' },
    },
  });

/** Others work on the same operation, and each of their changes gives it another version. */
const updateNewestOperation = (change: StatusChange) =>
  sendInTurn(
    () => fetchOperationOrder({ operationOrderId: change.operationOrderId }),
    ({ data }) => {
      // An answer without a record leaves this undefined, and the change is then refused with a
      // message instead of being sent. The test is against null, so a version of 0 still passes.
      const version: number | undefined = data?.data?.[0]?.version;
      return version == null
        ? refuse(i18nProvider.i18n.t('Base_RecordMissing'))
        : updateOperationOrderStatus({ ...change, version });
    },
  );

export const updateOperationOrder = createServerAction(
  'OperationOrder/updateOperationOrderStatus',
  {
    fetchFunction: updateNewestOperation,
    action: 'Manufacturing_SliceAction_UpdateOperationOrderStatus',
    responseOptions: { isArrayResponse: false, returnResponseMessage: true },
    isWrite: true,
    // Brings in the new status, version and work periods; the clock is worked out from these and
    // not from the reply to the change.
    afterCall: ({ operationOrderId }, { dispatch }) =>
      dispatch(fetchOperationOrderById({ operationOrderId })),
  },
);

/**
 * The names under `loading` are the state fields that screens read beside the records, such as
 * `loadingOrder` for the stopwatch. `parse` lets the planning combine an answer with what is held,
 * for the date that was asked for. `empty` gives it a list before the first answer, which its
 * screen needs in order to map over it.
 */
export const operationOrderReducer = createServerSlice('operationOrder', {
  lists: {
    operationOrderList: {
      action: fetchOperationOrders,
      loading: 'loadingList',
      // Those of an order, or of all.
      owner: ['manufOrderId'],
    },
  },
  records: {
    operationOrder: {
      action: fetchOperationOrderById,
      loading: 'loadingOrder',
      empty: {},
      writes: [updateOperationOrder],
      shownIn: 'operationOrderList',
    },
    /** What the server said to the last change of the operation on the screen. */
    updateMessage: { action: updateOperationOrder, emptiedBy: [fetchOperationOrderById] },
    plannedOperationOrderList: {
      action: fetchPlannedOperationOrder,
      loading: 'loading',
      empty: [],
      parse: gatherPlannedOperations,
    },
  },
});
