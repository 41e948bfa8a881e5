import { getActionApi } from '@yav/core';
import { MODEL } from '../models/MODEL';

export type StockMoveWrite = { stockMoveId: number; version?: number };

export const realizeStockMove = (description: string, { stockMoveId, version }: StockMoveWrite) =>
  getActionApi().send({
    url: `/ws/yav/stock-move/realize/${stockMoveId}`,
    method: 'put',
    body: { version },
    description,
  });

/** The fields of a line behind the members of the bodies below. */
const LINE_FIELDS: Record<string, string> = {
  productId: 'product.id',
  unitId: 'unit.id',
  trackingNumberId: 'trackingNumber.id',
  realQty: 'realQty',
  conformity: 'conformitySelect',
  fromStockLocationId: 'fromStockLocation.id',
  toStockLocationId: 'toStockLocation.id',
};

const getLineMatchers = (id: number, body: object) => ({
  modelName: MODEL.StockMoveLine,
  id,
  fields: Object.fromEntries(
    Object.keys(body)
      .filter((member) => member in LINE_FIELDS)
      .map((member) => [member, LINE_FIELDS[member]]),
  ),
});

export type NewMoveLine = StockMoveWrite & {
  productId?: number;
  unitId?: number;
  trackingNumberId?: number | null;
  expectedQty: number;
  realQty: number;
};

export const addStockMoveLine = (
  description: string,
  { stockMoveId, ...body }: NewMoveLine & Record<string, unknown>,
) =>
  getActionApi().send({
    url: `/ws/yav/stock-move/add-line/${stockMoveId}`,
    method: 'post',
    body,
    description,
    matchers: getLineMatchers(Date.now(), body),
  });

export type MoveLineUpdate = { stockMoveLineId: number; version?: number; realQty: number };

export const updateStockMoveLine = (
  description: string,
  { stockMoveLineId, ...body }: MoveLineUpdate & Record<string, unknown>,
) =>
  getActionApi().send({
    url: `/ws/yav/stock-move-line/${stockMoveLineId}`,
    method: 'put',
    body,
    description,
    matchers: getLineMatchers(stockMoveLineId, body),
  });
