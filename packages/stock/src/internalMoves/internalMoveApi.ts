/*
 * Sends the writes for internal moves to the server. Creating a move and changing its notes build
 * their requests here, while realizing and updating a line go through the calls shared with other
 * moves and add just a description.
 */
import { getActionApi } from '@yav/core';
import { MODEL } from '../models/MODEL';
import {
  type MoveLineUpdate,
  realizeStockMove,
  type StockMoveWrite,
  updateStockMoveLine,
} from '../moveLines/stockMoveApi';

type Reference = { id: number } | null;

type NewLine = {
  product?: Reference;
  trackingNumber?: Reference;
  unit?: Reference;
  realQty: number;
  /** Of the line alone; that of the move if absent. */
  fromStockLocation?: Reference;
  toStockLocation?: Reference;
};

export type NewInternalMove = {
  companyId?: number;
  fromStockLocationId?: number;
  toStockLocationId?: number;
  lineItems?: NewLine[];
};

/**
 * References are reduced to their ids, and an absent one gives undefined. Without lineItems the
 * lineList is undefined too, not an empty list.
 */
export const createInternalStockMove = ({
  companyId,
  fromStockLocationId,
  toStockLocationId,
  lineItems,
}: NewInternalMove) =>
  getActionApi().send({
    url: 'ws/yav/stock-move/internal/',
    method: 'post',
    body: {
      companyId,
      fromStockLocationId,
      toStockLocationId,
      lineList: lineItems?.map((line) => ({
        productId: line.product?.id,
        trackingNumberId: line.trackingNumber?.id,
        unitId: line.unit?.id,
        realQty: line.realQty,
        fromStockLocationId: line.fromStockLocation?.id,
        toStockLocationId: line.toStockLocation?.id,
      })),
    },
    description: 'create internal move',
  });

/**
 * The text is called notes here but note on the record; matchers names the model, the id and the
 * way from data.note in the body to that field.
 */
export const modifyInternalMoveNotes = ({
  internalMoveId,
  version,
  notes,
}: {
  internalMoveId: number;
  version?: number;
  notes: string;
}) =>
  getActionApi().send({
    url: `/ws/rest/${MODEL.StockMove}/${internalMoveId}`,
    method: 'post',
    body: { data: { version, note: notes } },
    description: 'modify internal move notes',
    matchers: { modelName: MODEL.StockMove, id: internalMoveId, fields: { 'data.note': 'note' } },
  });

export const realizeInternalMoveApi = (move: StockMoveWrite) =>
  realizeStockMove('realize internal move', move);

/**
 * unitId may be null, which is what the empty choice of the unit picker gives.
 */
export const updateInternalMoveLineApi = (
  line: MoveLineUpdate & {
    unitId?: number | null;
    fromStockLocationId?: number;
    toStockLocationId?: number;
  },
) => updateStockMoveLine('update internal move line qty', line);
