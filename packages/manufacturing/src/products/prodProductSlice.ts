/*
 * Reads and writes the products that an order takes or makes, and keeps them in the store. Reading
 * goes through readLines, which turns the reply into records with an id and stamps them with the
 * order version that was accepted; by that stamp the follow-up notices that the stored order is
 * behind. The writes don't alter the lists themselves: adding reads the order again, while a
 * change of quantity or tracking number asks for the lines again.
 */
import {
  createRecordFetch,
  createServerAction,
  createServerSlice,
  type Decimal,
  type FollowUpContext,
  nothingToAsk,
  type ServerFailure,
  type ServerRecord,
  type ServerReply,
  type TextKey,
} from '@yav/core';
import {
  type StockProductRecord,
  searchProductWithId,
  updateStockMoveLineTrackingNumberApi,
} from '@yav/stock';
import { MODEL } from '../models/MODEL';
import { fetchManufacturingOrder, fetchManufOrder } from '../orders/manufacturingOrderSlice';
import type { ProdProductLine } from './ProdProductLine';
import type { OrderVersion, ProductType, QuantityChange } from './prodProductApi';
import * as prodProductApi from './prodProductApi';

/** A quantity of a product that belongs to an order: what it wastes, for one. */
export type ProdProductRecord = {
  id: number;
  version?: number;
  product?: ServerRecord | null;
  qty?: Decimal;
  unit?: ServerRecord | null;
};

/**
 * One of the two list requests; fetchNewest may call it twice for a single reading.
 */
type FetchProducts = (order: OrderVersion) => Promise<ServerReply>;

/** Whoever works on the order raises its version, and the service tells the lines of the newest only. */
async function fetchNewest(fetchProducts: FetchProducts, order: OrderVersion) {
  try {
    return { reply: await fetchProducts(order), order };
  } catch (failure) {
    // A failure without a response, such as a lost connection, says nothing about the version, so
    // the order isn't asked for and the failure is passed on.
    const wasRefused = (failure as ServerFailure).response !== undefined;
    const newOrder = wasRefused ? await fetchManufacturingOrder(order) : null;
    // Stays undefined if the order wasn't asked for or the reply holds no record.
    const newest = { ...order, manufOrderVersion: newOrder?.data?.data?.[0]?.version };
    // A second try makes sense only with a different version. If 3 was sent and the order now has
    // 4, the lines are asked for with 4; if it still has 3, or no version was found, the first
    // failure is thrown.
    if ([order.manufOrderVersion, undefined].includes(newest.manufOrderVersion)) throw failure;
    // Outside the try block, so a second failure reaches the caller and there is no third attempt.
    // The order returned bears the version that worked.
    return { reply: await fetchProducts(newest), order: newest };
  }
}

/** The service gives all lines in an object of its own. */
const readLines =
  (fetchProducts: FetchProducts) =>
  async ({
    page,
    ...asked
  }: OrderVersion & { page?: number }): Promise<ServerReply<ProdProductLine>> => {
    // The first reply has all lines already, so a later page sends no request. Page 0 and an
    // absent page both go on.
    if (page) return nothingToAsk();
    const { reply, order } = await fetchNewest(fetchProducts, asked);
    const { object, ...body } = reply.data ?? {};
    // A reply without an object or a product list counts as an order without lines, not as a
    // failure.
    const lines: Omit<ProdProductLine, 'id'>[] = object?.productList ?? [];
    return {
      ...reply,
      data: {
        data: lines.map((line) => ({
          ...line,
          id: line.stockMoveLineId,
          manufOrderVersion: order.manufOrderVersion,
        })),
        ...body,
      },
    };
  };

/**
 * Asks by the id alone, since the version at hand is the one in doubt.
 */
const readOrder = ({ manufOrderId }: OrderVersion, { dispatch }: FollowUpContext) =>
  dispatch(fetchManufOrder({ manufOrderId }));

const forLines = {
  responseOptions: { isArrayResponse: true },
  // Catches a reading that worked only at the second try: asked with version 3, the lines come
  // back stamped 4, so the stored order is out of date and is read again.
  afterSuccess: (order: OrderVersion, context: FollowUpContext) => {
    // The lines of one reply share the same stamp, so the first is enough.
    const [line]: ProdProductLine[] = context.result ?? [];
    if (line && line.manufOrderVersion !== order.manufOrderVersion) void readOrder(order, context);
  },
  // The order may have changed: its new version asks for the lines again.
  afterRefusal: readOrder,
} as const;

export const fetchConsumedProducts = createServerAction('prodProducts/fetchConsumedProducts', {
  ...forLines,
  fetchFunction: readLines(prodProductApi.fetchManufacturingOrderConsumedProducts),
  action: 'Manufacturing_SliceAction_FetchComsumedProducts',
});

export const fetchProducedProducts = createServerAction('prodProducts/fetchProducedProducts', {
  ...forLines,
  fetchFunction: readLines(prodProductApi.fetchManufacturingOrderProducedProducts),
  action: 'Manufacturing_SliceAction_FetchProducedProducts',
});

/**
 * Both kinds use the same search by id; they differ in the action type, which keeps their results
 * apart in the store.
 */
const createProductFetch = (type: string, action: TextKey) =>
  createServerAction<number, StockProductRecord>(type, {
    fetchFunction: searchProductWithId,
    action,
    responseOptions: { isArrayResponse: false },
  });

export const fetchConsumedProductWithId = createProductFetch(
  'product/fetchConsumedProductWithId',
  'Manufacturing_SliceAction_FetchConsumedProductWithId',
);
export const fetchProducedProductWithId = createProductFetch(
  'product/fetchCProducedProductWithId',
  'Manufacturing_SliceAction_FetchProducedProductWithId',
);

export const fetchProdProductWithId = createRecordFetch<ProdProductRecord, 'productId'>(
  'product/fetchProdProductWithId',
  {
    model: MODEL.ProdProduct,
    fieldKey: 'manufacturing_prodProduct',
    idName: 'productId',
    action: 'Manufacturing_SliceAction_FetchProdProductWithId',
  },
);

export const searchProdProductWithId = fetchProdProductWithId.request;

/**
 * The keys are the values of ProductType, so a change finds its list by the type it carries.
 */
const LISTS = { consumed: fetchConsumedProducts, produced: fetchProducedProducts };

/**
 * Picks out the order's id and version, leaving the rest of the change behind. No page is given,
 * so readLines does send the request.
 */
const readLinesAgain = (
  type: ProductType,
  { manufOrderId, manufOrderVersion }: OrderVersion,
  { dispatch }: FollowUpContext,
) => dispatch(LISTS[type]({ manufOrderId, manufOrderVersion }));

export const addProdProductToManufOrder = createServerAction(
  'prodProducts/addProdProductToManufOrder',
  {
    fetchFunction: prodProductApi.createProdProduct,
    action: 'Manufacturing_SliceAction_CreateProdProduct',
    responseOptions: { isArrayResponse: false, showToast: true },
    // The lines are asked for with the order's version, which the new one has raised.
    afterCall: ({ manufOrderId }, { dispatch }) => dispatch(fetchManufOrder({ manufOrderId })),
  },
);

/**
 * The quantity and the line's version are for the write; the order's id, its version and the type
 * are for reading the lines afterwards.
 */
type LineChange = QuantityChange & OrderVersion & { type: ProductType };

/** It completes with all lines as the server then has them. */
export const updateProdProductOfManufOrder = createServerAction<LineChange, ProdProductLine[]>(
  'prodProducts/updateProdProductOfManufOrder',
  {
    fetchFunction: prodProductApi.updateProdProduct,
    action: 'Manufacturing_SliceAction_UpdateProdProductQty',
    responseOptions: { isArrayResponse: false, showToast: true },
    // The lines are asked for with the order version from before the change. Should the service
    // refuse it, fetchNewest looks up the newer one and tries again.
    readAfter: (change, context) => readLinesAgain(change.type, change, context),
  },
);

/**
 * Derived from the stock package's function, so a change to its argument shows up here when types
 * are checked. The order's part serves the reading afterwards.
 */
type TrackingNumberChange = OrderVersion &
  Parameters<typeof updateStockMoveLineTrackingNumberApi>[0];

export const addTrackingNumberToConsumedProduct = createServerAction<
  TrackingNumberChange,
  ServerRecord
>('consumedProduct/addTrackingNumberToConsumedProduct', {
  fetchFunction: updateStockMoveLineTrackingNumberApi,
  action: 'Manufacturing_SliceAction_AddTrackingNumberToConsumedProductStockMoveLine',
  responseOptions: { isArrayResponse: false, showToast: true },
  // The reply goes to a record of its own, so without this reading the consumed list would keep
  // the line as it was before the number was assigned.
  afterCall: (change, context) => readLinesAgain('consumed', change, context),
});

/**
 * ProductKind takes its places from here by name, so a list or record that is renamed has to be
 * renamed there too.
 */
export const prodProductReducer = createServerSlice('prodProducts', {
  lists: {
    consumedProductList: {
      action: fetchConsumedProducts,
      loading: 'loadingConsumedProducts',
      owner: 'manufOrderId',
    },
    producedProductList: {
      action: fetchProducedProducts,
      loading: 'loadingProducedProducts',
      owner: 'manufOrderId',
    },
  },
  records: {
    /** As the last assignment of a tracking number has left it. */
    consumedProductStockMoveLine: {
      action: addTrackingNumberToConsumedProduct,
      loading: 'loadingConsumedProductStockMoveLine',
      empty: {},
    },
    consumedProduct: {
      action: fetchConsumedProductWithId,
      loading: 'loadingConsumedProduct',
      empty: {},
    },
    producedProduct: {
      action: fetchProducedProductWithId,
      loading: 'loadingProducedProduct',
      empty: {},
    },
    prodProduct: { action: fetchProdProductWithId, loading: 'loadingProdProduct', empty: {} },
  },
});
