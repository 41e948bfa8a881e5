/*
 * Sends the delivery writes through the shared stock move calls, giving each its own description.
 */
import { getTypes } from '@yav/core';
import {
  addStockMoveLine,
  type MoveLineUpdate,
  type NewMoveLine,
  realizeStockMove,
  type StockMoveWrite,
  updateStockMoveLine,
} from '../moveLines/stockMoveApi';

/**
 * The conformity is set after the spread, so it replaces one in the line. The types are read on
 * each call, not when the module loads.
 */
export const addCustomerDeliveryLine = (line: NewMoveLine & { fromStockLocationId?: number }) =>
  addStockMoveLine('add new customer delivery line', {
    ...line,
    conformity: getTypes().StockMove.conformitySelect.None,
  });

export const realizeCustomerDeliveryApi = (delivery: StockMoveWrite) =>
  realizeStockMove('realize customer delivery', delivery);

export const updateCustomerDeliveryLineApi = (
  line: MoveLineUpdate & { fromStockLocationId?: number },
) => updateStockMoveLine('update customer delivery line qty', line);
