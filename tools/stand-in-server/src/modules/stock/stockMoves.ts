/*
 * Serves the routes that work on stock moves and their lines. Quantities in stock change only when
 * a move is realized, either through the realize route or at once for an internal move, and both
 * ways use the same booking step. Every new line goes through one insert function, which fills
 * gaps from the move and the product. Realized and canceled moves are closed to new, split or
 * edited lines and can't be realized again.
 */
import type { StoredRecord } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { currentRecord, given, quantity, written } from '../../services/suiteReply.ts';
import { statusService, updateService } from '../../services/writeServices.ts';
import { day } from '../../suite/dates.ts';
import { updateAvailability } from './availability.ts';
import { deliverOrders } from './deliveredOrders.ts';
import { models } from './models.ts';
import { changeStock, stockLine } from './stockQuantities.ts';

const realized = 3;
const canceled = 4;

function checkOpen(move: StoredRecord): void {
  if (move.statusSelect === realized || move.statusSelect === canceled) {
    throw new HttpFailure(400, 'The stock move is closed.');
  }
}

const moveOf = ({ database }: ServiceCall, { stockMove }: StoredRecord) =>
  database.get(models.StockMove, stockMove);

/**
 * The update carries no values of its own, so the move changes only in what the database itself
 * keeps up to date on a write. The setting decides whether writing a line touches its move at all.
 */
function raiseMove({ database, settings }: ServiceCall, move: StoredRecord): void {
  if (settings.lineWritesRaiseMove) database.update(models.StockMove, move.id, {});
}

function insertLine({ database }: ServiceCall, move: StoredRecord, values: Record<string, any>) {
  const product = database.find(models.Product, values.product);
  if (!product) throw new HttpFailure(400, 'The product is missing.');
  // The given values come last and win over the defaults. A split line therefore keeps its own
  // locations and unit, even where they differ from those of the move or product.
  const line = database.insert(models.StockMoveLine, {
    stockMove: move.id,
    productName: product.name,
    unit: product.unit,
    fromStockLocation: move.fromStockLocation,
    toStockLocation: move.toStockLocation,
    isRealQtyModifiedByUser: true,
    conformitySelect: 0,
    reservedQty: 0,
    qtyInvoiced: 0,
    locker: null,
    ...given(values),
  });
  line.name = `${move.stockMoveSeq}-${line.id}`;
  return line;
}

function addLine(call: ServiceCall) {
  const { body, params } = call;
  const move = currentRecord(call, models.StockMove, params.id);
  checkOpen(move);
  insertLine(call, move, {
    product: body.productId,
    unit: body.unitId ?? undefined,
    trackingNumber: body.trackingNumberId ?? null,
    qty: quantity(body.expectedQty, 'expectedQty'),
    realQty: quantity(body.realQty, 'realQty'),
    conformitySelect: body.conformity,
    fromStockLocation: body.fromStockLocationId ?? undefined,
    toStockLocation: body.toStockLocationId ?? undefined,
  });
  raiseMove(call, move);
  return written('Line successfully added to the stock move', move);
}

/** Takes what was moved from one place and puts it into the other. */
function moveStock({ database }: ServiceCall, move: StoredRecord): void {
  const entity = { model: models.StockMove, record: move };
  for (const { record: line } of database.related(entity, 'stockMoveLineList')) {
    const { product, trackingNumber, realQty, fromStockLocation, toStockLocation } = line;
    const item = { product, trackingNumber };
    // Both bookings use the same quantity, so a line of 4 lowers one place by 4 and raises the
    // other by 4. The locations are those of the line, which may differ from the move's.
    changeStock(database, { ...item, stockLocation: fromStockLocation }, -realQty);
    changeStock(database, { ...item, stockLocation: toStockLocation }, realQty);
  }
}

/** What is still to come gets a line of its own. */
function splitLine(call: ServiceCall) {
  const { database, params } = call;
  const line = currentRecord(call, models.StockMoveLine, params.id);
  const move = moveOf(call, line);
  checkOpen(move);
  // With 10 expected and 4 moved the rest is 6: the new line gets 6 expected and 0 moved, and the
  // old one shrinks to 4 expected. If nothing has been moved, or nothing remains, the split is
  // refused.
  const rest = line.qty - line.realQty;
  if (line.realQty <= 0 || rest <= 0) throw new HttpFailure(400, 'There is nothing to split.');
  // These belong to the old line alone. Left among the values, they would be passed on to the
  // insert and override the identity of the new line.
  const { id, version, name, createdOn, updatedOn, ...values } = line;
  insertLine(call, move, { ...values, qty: rest, realQty: 0, isRealQtyModifiedByUser: false });
  database.update(models.StockMoveLine, line.id, { qty: line.realQty });
  raiseMove(call, move);
  return written('Stock move line successfully split', line);
}

function checkQuantity({ database, params }: ServiceCall) {
  const line = database.find(models.StockMoveLine, params.id);
  if (!line) throw new HttpFailure(404, `There is no stock move line ${params.id}.`);
  const { product, trackingNumber, fromStockLocation: stockLocation } = line;
  const { typeSelect } = database.get(models.StockLocation, stockLocation);
  const available =
    stockLine(database, { product, trackingNumber, stockLocation })?.currentQty ?? 0;
  // Only a location of type 1 can run short. There, 10 expected with 4 held gives 6 missing and a
  // partial availability, and with none held all 10 are missing. Any other type reports 0 missing
  // whatever it holds.
  const missingQty = typeSelect === 1 ? Math.max(0, line.qty - available) : 0;
  const availability =
    missingQty === 0 ? 'Available' : available > 0 ? 'Partially available' : 'Missing';
  return {
    codeStatus: 200,
    object: { missingQty, availability },
  };
}

function createInternalMove(call: ServiceCall) {
  const { database, body } = call;
  const { companyId, fromStockLocationId, toStockLocationId, lineList = [] } = body;
  if (lineList.length === 0) throw new HttpFailure(400, 'An internal move needs a line.');
  database.get(models.StockLocation, fromStockLocationId);
  database.get(models.StockLocation, toStockLocationId);
  // The move is stored as realized from the start, so it never passes through the realize route
  // and its stock has to be booked here.
  const move = database.insert(models.StockMove, {
    company: companyId,
    typeSelect: 1,
    statusSelect: realized,
    isReversion: false,
    fromStockLocation: fromStockLocationId,
    toStockLocation: toStockLocationId,
    estimatedDate: day(0),
    realDate: day(0),
  });
  // Move 12 gets INT00012. This has to precede the loop, because insertLine builds the names of
  // the lines from it.
  move.stockMoveSeq = `INT${String(move.id).padStart(5, '0')}`;
  move.name = move.stockMoveSeq;
  for (const line of lineList) {
    // The move is already done, so expected and moved quantity are the same number.
    const realQty = quantity(line.realQty, 'realQty');
    insertLine(call, move, {
      product: line.productId,
      trackingNumber: line.trackingNumberId ?? null,
      unit: line.unitId ?? undefined,
      qty: realQty,
      realQty,
      fromStockLocation: line.fromStockLocationId ?? undefined,
      toStockLocation: line.toStockLocationId ?? undefined,
    });
  }
  // Comes after the loop, since the booking reads the lines back from the database.
  moveStock(call, move);
  return written('Internal move successfully created', move);
}

export const stockMoveServices: Route[] = [
  { method: 'POST', path: '/ws/yav/stock-move/internal', handle: createInternalMove },
  { method: 'POST', path: '/ws/yav/stock-move/add-line/:id', handle: addLine },
  statusService({
    model: models.StockMove,
    path: 'stock-move/realize/:id',
    to: realized,
    messageStatus: 'Stock move successfully realized',
    prepare: (call, move) => {
      // Has to come before the booking: realizing a closed move again would move its quantities a
      // second time.
      checkOpen(move);
      moveStock(call, move);
      deliverOrders(call.database, move);
      // Whether the stock has it matters no more.
      const lines = { model: models.StockMove, record: move };
      for (const { record: line } of call.database.related(lines, 'stockMoveLineList')) {
        line.availableStatusSelect = null;
      }
      return { realDate: day(0), availableStatusSelect: null };
    },
    // The booking may alter what other moves can draw on, so the whole database is passed on and
    // not just this move.
    after: ({ database }) => updateAvailability(database),
  }),
  { method: 'GET', path: '/ws/yav/stock-move-line/check-quantity/:id', handle: checkQuantity },
  { method: 'PUT', path: '/ws/yav/stock-move-line/split/:id', handle: splitLine },
  updateService({
    model: models.StockMoveLine,
    path: 'stock-move-line/:id',
    fields: {
      realQty: 'realQty',
      unitId: 'unit',
      conformity: 'conformitySelect',
      fromStockLocationId: 'fromStockLocation',
      toStockLocationId: 'toStockLocation',
    },
    messageStatus: 'Stock move line successfully updated',
    prepare: (call, line) => {
      checkOpen(moveOf(call, line));
      // Any edit through this route sets the mark, even one that changes only the unit or a
      // location.
      return { isRealQtyModifiedByUser: true };
    },
    after: (call, line) => raiseMove(call, moveOf(call, line)),
  }),
];
