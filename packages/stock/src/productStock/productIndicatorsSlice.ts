/*
 * Defines the server requests behind a product's stock figures and the slice that stores their
 * answers. Four searches fetch the records that explain a figure, each turning its parameters into
 * criteria, and one action fetches the figures themselves. The slice ties each action to a list or
 * record in the state, with owner fields that tell what the held data belongs to. Readers must use
 * the same owner fields, or they won't recognise the data as theirs.
 */
import {
  type Criteria,
  createRecordSearch,
  createServerAction,
  createServerSlice,
  getEqualityCriteria,
  getTypes,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { getProductStockIndicators } from '../products/productApi';
import type { StockLocationLineRecord } from '../stockLocations/StockLocationRecord';
import type { ProductStockIndicators } from './ProductStockIndicators';
import type { OrderLineRecord, StockQtyRecord } from './StockIndicatorRecords';

type Id = number | null;
type OfProduct = { productId?: Id };

/**
 * Shared by the four searches: it maps the productId parameter to the product.id field of the
 * records.
 */
const ofProduct = { owner: { productId: 'product.id' } };

/**
 * The status is required, as it separates moves already made from those still planned.
 */
type StockQtySearch = OfProduct & {
  /** Of the stock moves. */
  status: number;
  isAllocatedQty?: boolean;
  stockLocationId?: Id;
  companyId?: Id;
};

/** Moves to and from the location both change what lies there. */
const getLocationCriteria = (value?: Id) =>
  value == null
    ? []
    : [
        {
          operator: 'or' as const,
          criteria: ['toStockLocation.id', 'fromStockLocation.id'].map((fieldName) => ({
            fieldName,
            operator: '=' as const,
            value,
          })),
        },
      ];

export const fetchStockQtyIndicator = createRecordSearch<StockQtyRecord, StockQtySearch>(
  'stock_productIndicators/fetchStockQtyIndicator',
  {
    ...ofProduct,
    model: MODEL.StockMoveLine,
    fieldKey: 'stock_stockQtyIndicator',
    action: 'Stock_SliceAction_FetchStockQtyIndicator',
    // The criteria narrow the lines step by step. For an allocated search at location 1, the move
    // must have the given status, reservedQty must be above 0, and either the destination or the
    // origin must be location 1. A null location adds no criterion, so lines of every location
    // stay in.
    getCriteria: ({ status, isAllocatedQty, stockLocationId, companyId }) => [
      { fieldName: 'stockMove.statusSelect', operator: '=', value: status },
      ...(isAllocatedQty ? [{ fieldName: 'reservedQty', operator: '>' as const, value: 0 }] : []),
      ...getLocationCriteria(stockLocationId),
      ...getEqualityCriteria({ 'stockMove.company.id': companyId }),
    ],
  },
);

/** Lines of confirmed orders whose goods haven't all moved yet. */
const getOpenLineCriteria = (
  order: 'saleOrder' | 'purchaseOrder',
  confirmed: unknown,
  [state, complete]: [field: string, value: unknown],
): Criteria => [
  { fieldName: `${order}.statusSelect`, operator: '=', value: confirmed },
  { fieldName: state, operator: '!=', value: complete },
];

export const fetchSaleOrderQtyIndicator = createRecordSearch<OrderLineRecord, OfProduct>(
  'stock_productIndicators/fetchSaleOrderQtyIndicator',
  {
    ...ofProduct,
    model: MODEL.SaleOrderLine,
    fieldKey: 'stock_saleOrderQtyIndicator',
    action: 'Stock_SliceAction_FetchSaleOrderQtyIndicator',
    // The types are read when the criteria are built, not when the module loads, so the values are
    // those known at the time of the search.
    getCriteria: () => {
      const { Stock_SaleOrder: order, Stock_SaleOrderLine: line } = getTypes();
      // The state is compared with "not equal", so a partly delivered line still counts as open.
      const delivered = line?.deliveryState.Delivered;
      return getOpenLineCriteria('saleOrder', order?.statusSelect.OrderConfirmed, [
        'deliveryState',
        delivered,
      ]);
    },
  },
);

export const fetchPurchaseOrderQtyIndicator = createRecordSearch<OrderLineRecord, OfProduct>(
  'stock_productIndicators/fetchPurchaseOrderQtyIndicator',
  {
    ...ofProduct,
    model: MODEL.PurchaseOrderLine,
    fieldKey: 'stock_purchaseOrderQtyIndicator',
    action: 'Stock_SliceAction_FetchPurchaseOrderQtyIndicator',
    // Mirrors the sale order search, with validated as the order status and the receipt state in
    // place of the delivery state.
    getCriteria: () => {
      const { Stock_PurchaseOrder: order, Stock_PurchaseOrderLine: line } = getTypes();
      const received = line?.receiptState.Received;
      return getOpenLineCriteria('purchaseOrder', order?.statusSelect.Validated, [
        'receiptState',
        received,
      ]);
    },
  },
);

export const fetchAvailableStockIndicator = createRecordSearch<StockLocationLineRecord, OfProduct>(
  'stock_productIndicators/fetchAvailableStockIndicator',
  {
    ...ofProduct,
    model: MODEL.StockLocationLine,
    fieldKey: 'stock_stockLocationLine',
    action: 'Stock_SliceAction_FetchAvailableStockIndicator',
    // Leaves out virtual locations and those kept out of the stock calculation. A line stays if
    // either quantity is above 0: currentQty 0 with futureQty 3 is listed, while 0 and 0 is not.
    getCriteria: () => [
      {
        fieldName: 'stockLocation.typeSelect',
        operator: '!=',
        value: getTypes().StockLocation?.typeSelect.virtual,
      },
      { fieldName: 'stockLocation.isNotInCalculStock', operator: '=', value: false },
      {
        operator: 'or',
        criteria: [
          { fieldName: 'currentQty', operator: '>', value: 0 },
          { fieldName: 'futureQty', operator: '>', value: 0 },
        ],
      },
    ],
  },
);

/**
 * The answer is one object rather than a list, which the response option states.
 */
export const fetchProductIndicators = createServerAction<
  Parameters<typeof getProductStockIndicators>[0],
  ProductStockIndicators
>('product/fetchProductIndicators', {
  fetchFunction: getProductStockIndicators,
  action: 'Stock_SliceAction_FetchProductStockIndicators',
  responseOptions: { isArrayResponse: false },
});

/** What the figures are those of. */
export const FIGURES_OWNER = ['productId', 'companyId', 'stockLocationId'] as const;

/**
 * The move line list serves three figures, so its owner includes the status and the allocated
 * flag: future and allocated share the planned status, and without the flag one could show the
 * other's lines. Empty and failed figures are an object without an id, which the reading hook
 * rejects for a product that has one.
 */
export const productIndicatorsReducer = createServerSlice('productIndicators', {
  lists: {
    stockQtyList: {
      action: fetchStockQtyIndicator,
      flags: 'StockQty',
      owner: ['status', 'isAllocatedQty', ...FIGURES_OWNER],
    },
    saleOrderQtyList: { action: fetchSaleOrderQtyIndicator, flags: 'SaleOrderQty' },
    purchaseOrderQtyList: { action: fetchPurchaseOrderQtyIndicator, flags: 'PurchaseOrderQty' },
    availableStockList: { action: fetchAvailableStockIndicator, flags: 'AvailableStock' },
  },
  records: {
    productIndicators: {
      action: fetchProductIndicators,
      loading: 'loadingProductIndicators',
      empty: {},
      failed: {},
      owner: FIGURES_OWNER,
    },
  },
});

/**
 * These aliases expose the request part of each search under its own name.
 */
export const { request: fetchStockQtyIndicatorApi } = fetchStockQtyIndicator;
export const { request: fetchSaleOrderQtyIndicatorApi } = fetchSaleOrderQtyIndicator;
export const { request: fetchPurchaseOrderQtyIndicatorApi } = fetchPurchaseOrderQtyIndicator;
export const { request: fetchAvailableStockIndicatorApi } = fetchAvailableStockIndicator;
