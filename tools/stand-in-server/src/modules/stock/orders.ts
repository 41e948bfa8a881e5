/*
 * Derives sale and purchase orders from the stock moves and their lines, so that quantities and
 * states on both sides agree. One function serves both directions; a description for each names
 * the type of move to pick, the models to fill and the fields that differ. The result is keyed by
 * model.
 */
import type { Row } from '../../suite/ServerModule.ts';
import { models } from './models.ts';

const [incoming, outgoing] = [3, 2];

/** Draft, planned, realized and canceled moves with the status of their order. */
const orderStatuses: Record<number, number> = { 1: 1, 2: 3, 3: 4, 4: 5 };

/**
 * The parameter type of ordersOf is taken from this object, so the purchase description has to
 * keep the same keys.
 */
const sale = {
  moveType: outgoing,
  order: models.SaleOrder,
  line: models.SaleOrderLine,
  names: {
    order: 'saleOrder',
    seq: 'saleOrderSeq',
    partner: 'clientPartner',
    done: 'deliveredQty',
    state: 'deliveryState',
    day: 'estimatedShippingDate',
  },
};

const purchase = {
  moveType: incoming,
  order: models.PurchaseOrder,
  line: models.PurchaseOrderLine,
  names: {
    order: 'purchaseOrder',
    seq: 'purchaseOrderSeq',
    partner: 'supplierPartner',
    done: 'receivedQty',
    state: 'receiptState',
    day: 'estimatedReceiptDate',
  },
};

/** The orders behind the moves: each move serves the one of its own id, line by line. */
function ordersOf({ moveType, order, line, names }: typeof sale, moves: Row[], lines: Row[]) {
  const served = moves.filter((move) => move.typeSelect === moveType);
  // Done is all or nothing: a line of 5 on a realized move gets 5 and state 3, on any other move 0
  // and state 1.
  const isDone = (move: Row) => move.statusSelect === 3;
  const moveOf = new Map(served.map((move) => [move.id, move]));
  return {
    [order]: served.map((move) => ({
      id: move.id,
      [names.seq]: move.origin,
      [names.partner]: move.partner,
      statusSelect: orderStatuses[move.statusSelect as number],
      company: move.company,
      stockLocation: moveType === outgoing ? move.fromStockLocation : move.toStockLocation,
      createdOn: move.createdOn,
    })),
    [line]: lines.flatMap(({ id, stockMove, product, productName, unit, qty }) => {
      const move = moveOf.get(stockMove as number);
      // Lines of moves of another type yield an empty array, which flatMap drops, so no line lands
      // in both order models.
      if (!move) return [];
      return {
        id,
        [names.order]: move.id,
        [names.done]: isDone(move) ? qty : 0,
        [names.state]: isDone(move) ? 3 : 1,
        [names.day]: move.estimatedDate,
        product,
        productName,
        unit,
        qty,
        reservedQty: 0,
        pickingOrderInfo: id === 2 ? 'Pack the tubes flat.' : null,
      };
    }),
  };
}

export const orders = (moves: Row[], lines: Row[]) => ({
  ...ordersOf(sale, moves, lines),
  ...ordersOf(purchase, moves, lines),
});
