/*
 * Carries the real quantities of a stock move over to the sale order lines it serves, then derives
 * the delivery state of each order touched. Lines are updated first because the order state is
 * read from them.
 */
import type { Database, StoredRecord } from '../../database/Database.ts';
import { models } from './models.ts';

const [notDelivered, partlyDelivered, delivered] = [1, 2, 3];

function stateOf(lines: StoredRecord[]): number {
  // Tested first, so partly covers every remaining mix, including an order with one finished line
  // and one untouched.
  if (lines.every(({ deliveryState }) => deliveryState === delivered)) return delivered;
  const hasSome = lines.some(({ deliveryState }) => deliveryState !== notDelivered);
  return hasSome ? partlyDelivered : notDelivered;
}

/** Writes into the sale orders what a move has brought to their client. */
export function deliverOrders(database: Database, move: StoredRecord): void {
  const moveLines = database.all(models.StockMoveLine);
  const orders = new Set<number>();
  for (const { stockMove, saleOrderLine, realQty } of moveLines) {
    const line = database.find(models.SaleOrderLine, saleOrderLine);
    if (stockMove !== move.id || !line) continue;
    // Adds to earlier deliveries: 4 of 10 delivered plus 6 now makes 10, which is delivered.
    // Running this twice for one move would count its quantities twice.
    const deliveredQty = line.deliveredQty + realQty;
    const some = deliveredQty > 0 ? partlyDelivered : notDelivered;
    const deliveryState = deliveredQty >= line.qty ? delivered : some;
    database.update(models.SaleOrderLine, line.id, { deliveredQty, deliveryState });
    orders.add(line.saleOrder);
  }
  // Services and titles are never delivered.
  const stored = new Set(moveLines.map(({ saleOrderLine }) => saleOrderLine));
  for (const id of orders) {
    // Only order lines that appear on some stock move are judged, so a service on the order cannot
    // hold it at partly delivered.
    const lines = database
      .all(models.SaleOrderLine)
      .filter((line) => line.saleOrder === id && stored.has(line.id));
    database.update(models.SaleOrder, id, { deliveryState: stateOf(lines) });
  }
}
