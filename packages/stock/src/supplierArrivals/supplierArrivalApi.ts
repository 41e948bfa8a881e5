/*
 * Sends the writes of supplier arrivals to the server: adding, updating and splitting a line, and
 * realizing the arrival. All but the split go through the shared calls for stock moves.
 */
import { getActionApi, getTypes } from '@yav/core';
import {
  addStockMoveLine,
  type MoveLineUpdate,
  type NewMoveLine,
  realizeStockMove,
  type StockMoveWrite,
  updateStockMoveLine,
} from '../moveLines/stockMoveApi';

type Reception = {
  /** A value of the selection of conformities. */
  conformity?: number;
  toStockLocationId?: number;
};

/**
 * Read at each call, as the types come from the server's configuration. Adding a line falls back
 * on this value, while an update uses it as a threshold and sends only a conformity above it.
 */
const getNoConformity = () => getTypes().StockMove.conformitySelect.None;

export const addSupplierArrivalLine = (line: NewMoveLine & Reception) =>
  addStockMoveLine('add new supplier arrival line', {
    ...line,
    conformity: line.conformity ?? getNoConformity(),
  });

export const realizeSupplierArrivalApi = (arrival: StockMoveWrite) =>
  realizeStockMove('realize sipplier arrival', arrival);

/** The service takes a verdict only: what nobody has judged stays as it is. */
export const updateSupplierArrivalLineApi = ({ conformity, ...line }: MoveLineUpdate & Reception) =>
  updateStockMoveLine('update supplier arrival line', {
    ...line,
    ...(conformity != null && conformity > getNoConformity() && { conformity }),
  });

/**
 * The id goes into the path and the version into the body.
 */
export const splitSupplierArrivalLineApi = ({ id, version }: { id: number; version?: number }) =>
  getActionApi().send({
    url: `ws/yav/stock-move-line/split/${id}`,
    method: 'put',
    body: { version },
    description: 'split supplier arrival line',
  });
