import {
  type Criteria,
  createStandardFetch,
  createStandardSearch,
  getActionApi,
  getChoiceCriteria,
  getSearchCriterias,
} from '@yav/core';
import { MODEL } from '../models/MODEL';

/** What the searches of every kind of stock move take beside their own filters. */
export type StockMoveSearch = {
  searchValue?: string | null;
  /** The chosen status chips. */
  statusList?: { key: unknown }[] | null;
  page?: number;
};

/** `fieldKey` tells the kind of move: what is read of it, and what a text is matched against. */
export const searchStockMoves = (
  fieldKey: string,
  criteria: Criteria,
  { searchValue, statusList, page = 0 }: StockMoveSearch,
) =>
  createStandardSearch({
    model: MODEL.StockMove,
    criteria: [
      ...criteria,
      getSearchCriterias(fieldKey, searchValue),
      ...getChoiceCriteria({ statusSelect: statusList }),
    ],
    fieldKey,
    sortKey: fieldKey,
    page,
    provider: 'model',
  });

export const fetchStockMove = (fieldKey: string, id: number) =>
  createStandardFetch({ model: MODEL.StockMove, fieldKey, id, provider: 'model' });

type StockMoveWrite = { stockMoveId: number; version?: number };

export const realizeStockMove = (description: string, { stockMoveId, version }: StockMoveWrite) =>
  getActionApi().send({
    url: `/ws/yav/stock-move/realize/${stockMoveId}`,
    method: 'put',
    body: { version },
    description,
  });

export const searchStockMoveLines = (
  fieldKey: string,
  stockMoveId: number,
  { searchValue, page = 0 }: { searchValue?: string | null; page?: number },
) =>
  createStandardSearch({
    model: MODEL.StockMoveLine,
    criteria: [
      { fieldName: 'stockMove.id', operator: '=', value: stockMoveId },
      getSearchCriterias(fieldKey, searchValue),
    ],
    fieldKey,
    page,
    provider: 'model',
  });

export const fetchStockMoveLine = (fieldKey: string, id: number) =>
  createStandardFetch({ model: MODEL.StockMoveLine, fieldKey, id, provider: 'model' });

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

export const addStockMoveLine = (description: string, stockMoveId: number, body: object) =>
  getActionApi().send({
    url: `/ws/yav/stock-move/add-line/${stockMoveId}`,
    method: 'post',
    body,
    description,
    matchers: getLineMatchers(Date.now(), body),
  });

export const updateStockMoveLine = (description: string, stockMoveLineId: number, body: object) =>
  getActionApi().send({
    url: `/ws/yav/stock-move-line/${stockMoveLineId}`,
    method: 'put',
    body,
    description,
    matchers: getLineMatchers(stockMoveLineId, body),
  });
