/*
 * Searches the stock move lines behind a manufacturing figure and keeps them as a list in the
 * store. The figure's type decides the criteria: building looks at lines that bring the product
 * in, the other types at lines that take it out. Both directions want a planned move, a location
 * that isn't virtual and an open order.
 */
import {
  createRecordSearch,
  createServerSlice,
  type Decimal,
  getEqualityCriteria,
  getTypes,
  type ServerRecord,
} from '@yav/core';
import { MODEL } from '../models/MODEL';
import { getStatusValues, OPEN_STATUSES } from '../models/statuses';
import { ProductIndicator } from './ProductIndicator';

/** The line of a planned stock move that an order or operation waits for, or is to bring. */
export type ManufacturingQtyRecord = {
  id: number;
  producedManufOrder?: ServerRecord | null;
  consumedManufOrder?: ServerRecord | null;
  consumedOperationOrder?: ServerRecord | null;
  stockMove?: ServerRecord | null;
  realQty?: Decimal;
  unit?: ServerRecord | null;
  trackingNumber?: ServerRecord | null;
};

type IndicatorSearch = {
  /** One of `ProductIndicator.type`. */
  indicatorType: number;
  productId?: number | null;
};

const { BuildingQty, MissingMOQty } = ProductIndicator.type;

/**
 * Matches lines whose related order has one of the open statuses, looked up for the given type of
 * order.
 */
const isOpen = (fieldName: string, type: 'ManufOrder' | 'OperationOrder') => ({
  fieldName: `${fieldName}.statusSelect`,
  operator: 'in' as const,
  value: getStatusValues(type, OPEN_STATUSES),
});

/**
 * Reads the types when the criteria are built, not when the module loads.
 */
const isReal = (location: string) => ({
  fieldName: `${location}.typeSelect`,
  operator: '!=' as const,
  value: getTypes().StockLocation?.typeSelect.virtual,
});

export const fetchManufacturingQtyIndicator = createRecordSearch<
  ManufacturingQtyRecord,
  IndicatorSearch
>('manufacturing_productIndicators/fetchManufacturingQtyIndicator', {
  model: MODEL.StockMoveLine,
  fieldKey: 'manufacturing_manufacturingQtyIndicator',
  sortKey: undefined,
  owner: { productId: 'product.id' },
  action: 'Manufacturing_SliceAction_FetchManufacturingQtyIndicator',
  getCriteria: ({ indicatorType }) => {
    const { StockMove, StockMoveLine } = getTypes();
    const isPlanned = getEqualityCriteria({
      'stockMove.statusSelect': StockMove?.statusSelect.Planned,
    });
    // What is being built comes in, so the destination has to be real and the producing order
    // open.
    if (indicatorType === BuildingQty) {
      return [...isPlanned, isReal('toStockLocation'), isOpen('producedManufOrder', 'ManufOrder')];
    }
    // For what goes out, the source has to be real, and one open order of either kind is enough.
    // Type 7 stops there. Type 8 also wants the availability status Missing, so its lines are a
    // part of those of type 7.
    return [
      ...isPlanned,
      isReal('fromStockLocation'),
      {
        operator: 'or',
        criteria: [
          isOpen('consumedManufOrder', 'ManufOrder'),
          isOpen('consumedOperationOrder', 'OperationOrder'),
        ],
      },
      ...(indicatorType === MissingMOQty
        ? getEqualityCriteria({ availableStatus: StockMoveLine?.availableStatus.Missing })
        : []),
    ];
  },
});

export const fetchManufacturingQtyIndicatorApi = fetchManufacturingQtyIndicator.request;

/**
 * The type belongs to the owner as well as the product, because one product has different lines
 * for each figure.
 */
export const productIndicatorsReducer = createServerSlice('manufacturing_productIndicators', {
  lists: {
    manufacturingQtyList: {
      action: fetchManufacturingQtyIndicator,
      flags: 'ManufacturingQty',
      owner: ['indicatorType', 'productId'],
    },
  },
});
