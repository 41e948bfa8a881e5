/*
 * Holds the server calls for manufacturing orders and the slice that keeps their results. Separate
 * searches fill the main list, the linked orders and the sub-orders, and a fetch by id fills the
 * single record. A status change is sent with the order's version and followed by a new fetch of
 * that order, so the details screen goes on from what the server holds.
 */
import {
  createRecordFetch,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  createStandardSearch,
  getActionApi,
  getChoiceCriteria,
  getEqualityCriteria,
  getIdCriteria,
  getTypes,
  nothingToAsk,
  type SelectedChip,
  type ServerReply,
  sendInTurn,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { getStatusValues, LISTED_STATUSES } from '../models/statuses';
import type { ManufOrderRecord } from './ManufOrderRecord';

type Id = number | null;

type OrderSearch = {
  companyId?: Id;
  /** The server keeps the orders of each workshop apart. */
  manageWorkshop?: boolean;
  /**
   * Counts only together with `manageWorkshop`.
   */
  workshopId?: Id;
  statusList?: SelectedChip[];
  productId?: Id;
};

type LinkedSearch = {
  productionOrderList?: { id: number }[] | null;
  page?: number;
  pages?: number;
};

type StatusChange = {
  manufOrderId: number;
  manufOrderVersion?: number;
  /** One of `ManufOrder.statusSelect`. */
  targetStatus: number;
};

/**
 * Shared by the main search, the single fetch and the search for sub-orders, so that their records
 * have the same basic fields.
 */
const orders = { model: MODEL.ManufOrder, fieldKey: 'manufacturing_manufacturingOrder' };

/** Orders of the workshop itself and of the locations right below it. */
const getWorkshopCriteria = (value: Id | undefined) =>
  value == null
    ? []
    : [
        {
          operator: 'or' as const,
          criteria: getEqualityCriteria({
            'workshopStockLocation.id': value,
            'workshopStockLocation.parentStockLocation.id': value,
          }),
        },
      ];

export const fetchManufacturingOrders = createRecordSearch<ManufOrderRecord, OrderSearch>(
  'manufacturingOrder/fetchManufacturingOrders',
  {
    ...orders,
    action: 'Manufacturing_SliceAction_FetchManufacturingOrders',
    // The first status criterion holds the list to `LISTED_STATUSES` whatever the user picks; the
    // second narrows it to the chosen chips. With `manageWorkshop` off, null goes into
    // `getWorkshopCriteria` and no workshop criterion comes out. The types are read in here, at
    // search time, as they may not be there yet when the module loads.
    getCriteria: ({ companyId, manageWorkshop, workshopId, statusList, productId }) => [
      ...getEqualityCriteria({ typeSelect: getTypes().ManufOrder?.typeSelect.production }),
      ...getChoiceCriteria({
        statusSelect: getStatusValues('ManufOrder', LISTED_STATUSES).map((key) => ({ key })),
      }),
      ...getEqualityCriteria({ 'company.id': companyId, 'product.id': productId }),
      ...getWorkshopCriteria(manageWorkshop ? workshopId : null),
      ...getChoiceCriteria({ statusSelect: statusList }),
    ],
  },
);

export const fetchManufOrder = createRecordFetch<ManufOrderRecord, 'manufOrderId'>(
  'manufacturingOrder/fetchManufOrder',
  {
    ...orders,
    idName: 'manufOrderId',
    relatedFields: { product: ['name', 'code', 'picture'] },
    action: 'Manufacturing_SliceAction_FetchManufacturingOrderFromId',
  },
);

/**
 * `owner` ties the argument to a field of the order: a `parentManufOrderId` of 12 asks for the
 * orders whose `parentMO.id` is 12.
 */
export const fetchChildrenOfManufacturingOrder = createRecordSearch<
  ManufOrderRecord,
  { parentManufOrderId?: Id }
>('manufacturingOrder/fetchChildrenOfManufacturingOrder', {
  ...orders,
  owner: { parentManufOrderId: 'parentMO.id' },
  action: 'Manufacturing_SliceAction_FetchChildrenManufacturingOrders',
});

/**
 * Criteria for the ids of the given records. A null list passes undefined on, and both uses below
 * take a falsy result as a sign that there is nothing to ask for.
 */
const ofRecords = (records: { id: number }[] | null | undefined) =>
  getIdCriteria(records?.map(({ id }) => id));

/** The orders that share a production order: those production orders tell which they are. */
export const fetchManufacturingOrderOfProductionOrder = ({
  productionOrderList,
  page = 0,
  pages,
}: LinkedSearch): Promise<ServerReply<ManufOrderRecord> | null | undefined> => {
  // Stopping here keeps a search without an id criterion from being sent for an order that has no
  // production order.
  const shared = ofRecords(productionOrderList);
  if (!shared) return nothingToAsk();
  // The second request needs the order ids from the first, so they can't run side by side. `page`
  // and `pages` apply to the second one only, and each further page therefore reads the production
  // orders again.
  return sendInTurn(
    () =>
      createStandardSearch({
        model: MODEL.ProductionOrder,
        fieldKey: 'manufacturing_productionOrder',
        criteria: shared,
        numberElementsByPage: null,
        provider: 'model',
      }),
    ({ data }) => {
      // Joins the orders of all production orders into one list. If one production order holds the
      // orders 1 and 2 and another holds 2 and 3, the ids passed on are 1, 2, 2, 3; repeats are
      // not removed here.
      const linked = ofRecords(
        (data?.data ?? []).flatMap(
          ({ manufOrderSet }: { manufOrderSet?: { id: number }[] }) => manufOrderSet ?? [],
        ),
      );
      // Production orders that name no orders end the chain here, and the second request isn't
      // made.
      if (!linked) return nothingToAsk();
      return createStandardSearch({
        model: MODEL.ManufOrder,
        fieldKey: 'manufacturing_manufacturingOrderShort',
        sortKey: 'manufacturing_manufacturingOrder',
        criteria: linked,
        page,
        pages,
        provider: 'model',
      });
    },
  );
};

export const fetchLinkedManufOrders = createServerAction(
  'manufacturingOrder/fetchLinkedManufOrders',
  {
    fetchFunction: fetchManufacturingOrderOfProductionOrder,
    action: 'Manufacturing_SliceAction_FetchLinkedManufacturingOrders',
    responseOptions: { isArrayResponse: true },
  },
);

/**
 * The body calls the new value `status`, while the record keeps it as `statusSelect`. `matchers`
 * ties the two names together for the order with this id, so both places have to change if the
 * field does.
 */
export const updateManufacturingOrderStatus = ({
  manufOrderId,
  manufOrderVersion,
  targetStatus,
}: StatusChange) =>
  getActionApi().send({
    url: `ws/yav/manuf-order/${manufOrderId}`,
    method: 'put',
    body: { version: manufOrderVersion, status: targetStatus },
    description: 'update manufacturing order status',
    matchers: {
      id: manufOrderId,
      modelName: MODEL.ManufOrder,
      fields: { status: 'statusSelect' },
    },
  });

export const updateStatusOfManufOrder = createServerAction(
  'manufacturingOrder/updateStatusOfManufOrder',
  {
    fetchFunction: updateManufacturingOrderStatus,
    action: 'Manufacturing_SliceAction_UpdateManufacturingOrderStatus',
    responseOptions: { isArrayResponse: false, showToast: true },
    // Reads the order again after the change, so that the next one is sent with the version the
    // server now has and the buttons fit the new status.
    readAfter: ({ manufOrderId }, { dispatch }) => dispatch(fetchManufOrder({ manufOrderId })),
  },
);

export const searchManufacturingOrderFilter = fetchManufacturingOrders.request;
export const fetchManufacturingOrder = fetchManufOrder.request;
export const fetchChildrenManufacturingOrders = fetchChildrenOfManufacturingOrder.request;

/**
 * The block on the details screen and the full list both read `linkedManufOrders`, and both search
 * it by `productionOrderList`, the argument named as its owner. The `manufOrder` record names the
 * status change among its writes and `manufOrderList` as the list it is shown in.
 */
export const manufacturingOrderReducer = createServerSlice('manufacturingOrder', {
  lists: {
    manufOrderList: { action: fetchManufacturingOrders },
    linkedManufOrders: {
      action: fetchLinkedManufOrders,
      flags: 'LinkMO',
      owner: ['productionOrderList'],
    },
    childrenManufOrders: { action: fetchChildrenOfManufacturingOrder, flags: 'ChildrenMO' },
  },
  records: {
    manufOrder: {
      action: fetchManufOrder,
      loading: 'loadingOrder',
      empty: {},
      writes: [updateStatusOfManufOrder],
      shownIn: 'manufOrderList',
    },
  },
});
