/*
 * Holds the requests for an order's products: reading the lines of either type, adding a product,
 * changing a quantity and reading the status of a stock move line. The two writes send versions of
 * different records: adding sends the order's, a change of quantity that of the stock move line.
 */
import { createStandardFetch, getActionApi } from '@yav/core';
import { MODEL } from '../models/MODEL';

/** Whether an order takes a product or makes it. */
export type ProductType = 'consumed' | 'produced';

export type OrderVersion = { manufOrderId: number; manufOrderVersion?: number };

/**
 * The type selects the path, while the order's id and version travel in the body.
 */
const createListService =
  (type: ProductType) =>
  ({ manufOrderId, manufOrderVersion }: OrderVersion) =>
    getActionApi().send({
      url: `/ws/yav/manuf-order/${type}-products/fetch`,
      method: 'post',
      body: { manufOrderId, manufOrderVersion },
      description: `fetch manufacturing order ${type} products`,
    });

export const fetchManufacturingOrderConsumedProducts = createListService('consumed');
export const fetchManufacturingOrderProducedProducts = createListService('produced');

type NewProduct = OrderVersion & {
  productId?: number;
  trackingNumberId?: number;
  qty: number;
  productType: ProductType;
};

/**
 * The order's id goes into the path and its version is renamed for the body; the other fields are
 * sent under their own names.
 */
export const createProdProduct = ({ manufOrderId, manufOrderVersion, ...product }: NewProduct) =>
  getActionApi().send({
    url: `ws/yav/manuf-order/${manufOrderId}/add-product`,
    method: 'post',
    body: { version: manufOrderVersion, ...product },
    description: 'create prod product',
  });

export type QuantityChange = {
  stockMoveLineId: number;
  stockMoveLineVersion?: number;
  /** The new total. */
  prodProductQty: number;
};

/**
 * Picks out its three fields, so that the order and the type, which the store action passes along,
 * stay out of the body.
 */
export const updateProdProduct = ({
  stockMoveLineVersion,
  stockMoveLineId,
  prodProductQty,
}: QuantityChange) =>
  getActionApi().send({
    url: 'ws/yav/manuf-order/update-product-qty',
    method: 'put',
    body: { version: stockMoveLineVersion, stockMoveLineId, prodProductQty },
    description: 'update prod product',
  });

export const fetchStockMoveStatus = (stockMoveLineId: number) =>
  createStandardFetch({
    model: MODEL.StockMoveLine,
    id: stockMoveLineId,
    fieldKey: 'manufacturing_stockMoveStatus',
    provider: 'model',
  });
