/*
 * Lists what a manufacturing order consumes and produces, and lets callers add products, correct
 * counted quantities and record waste. The planned and the real quantities both sit on stock move
 * lines, which point back to their order, while waste is kept as separate records whose ids the
 * order holds. Adding a product or correcting a count writes to the line and leaves the stock
 * figures alone. Waste reaches the stock through declareWaste, which links the resulting move to
 * the order; that link then blocks adding, editing or declaring waste again.
 */
import type { Database, StoredRecord } from '../../database/Database.ts';
import { ServiceFailure } from '../../database/ServiceFailure.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { currentRecord, existingRecord, quantity, written } from '../../services/suiteReply.ts';
import { updateService } from '../../services/writeServices.ts';
import { day } from '../../suite/dates.ts';
import { changeStock, stockLine } from '../stock/stockQuantities.ts';
import { models } from './models.ts';
import { ways } from './orders.ts';
import { statuses } from './statuses.ts';

type Way = keyof typeof ways;

const realizedMove = 3;

/**
 * The way doubles as the beginning of a field name: 'consumed' reads consumedManufOrder and
 * 'produced' reads producedManufOrder. The keys of ways must therefore keep matching the fields on
 * the lines.
 */
const linesOf = (database: Database, order: StoredRecord, way: Way): StoredRecord[] =>
  database.all(models.StockMoveLine).filter((line) => line[`${way}ManufOrder`] === order.id);

/**
 * Throws instead of returning a flag, so callers run it before their first write and a refused
 * call leaves nothing half done.
 */
function checkInProgress({ statusSelect }: StoredRecord): void {
  if (statusSelect !== statuses.inProgress) {
    throw new HttpFailure(400, 'The manufacturing order is not in progress.');
  }
}

/**
 * What is missing is the part of the plan neither taken yet nor covered by the stock at the line's
 * source location. With 10 planned, 4 taken and 3 in stock, 3 are missing; with 8 in stock the
 * result would be -2 and is raised to 0. A product without a stock line there counts as 0
 * available.
 */
function consumption(database: Database, order: StoredRecord, line: StoredRecord) {
  const place = { product: line.product, stockLocation: line.fromStockLocation };
  const availableStock = stockLine(database, place)?.currentQty ?? 0;
  // A sub-order is one whose parent is this order and which makes the very product that the line
  // consumes; the first match is taken.
  const subOrder = database
    .all(models.ManufOrder)
    .find(({ parentMO, product }) => parentMO === order.id && product === line.product);
  return {
    availableStock,
    missingQty: Math.max(0, line.qty - line.realQty - availableStock),
    subManufOrderId: subOrder?.id ?? null,
  };
}

const listService = (way: Way): Route => ({
  method: 'POST',
  path: `/ws/yav/manuf-order/${way}-products/fetch`,
  handle: (call) => {
    const { database, body } = call;
    const { manufOrderId, manufOrderVersion = null } = body;
    const order = currentRecord(call, models.ManufOrder, manufOrderId, manufOrderVersion);
    const productList = linesOf(database, order, way).map((line) => {
      const number = database.find(models.TrackingNumber, line.trackingNumber);
      // Spreading false adds no keys, so the lines of produced products come without the stock,
      // missing quantity and sub-order fields.
      return {
        productId: line.product,
        productName: line.productName,
        plannedQty: line.qty,
        realQty: line.realQty,
        unit: { unitName: database.find(models.Unit, line.unit)?.name },
        trackingNumber: number
          ? { id: number.id, trackingNumberSeq: number.trackingNumberSeq }
          : null,
        stockMoveLineId: line.id,
        stockMoveLineVersion: line.version,
        ...(way === 'consumed' && consumption(database, order, line)),
      };
    });
    return { codeStatus: 200, messageStatus: 'Request successful', object: { productList } };
  },
});

/** Nobody planned what is added here: it was taken, or made, all the same. */
function addProduct(call: ServiceCall, order: StoredRecord): void {
  const { database, body } = call;
  checkInProgress(order);
  const way = body.productType as Way;
  // The cast above checks nothing at run time. The value goes on to choose defaults and to form a
  // field name, so it must be an own key of ways; inherited names such as 'toString' are refused
  // as well.
  if (!Object.hasOwn(ways, way)) throw new HttpFailure(400, 'The kind of product is missing.');
  const product = existingRecord(call, models.Product, body.productId);
  const { trackingNumberId: number } = body;
  // The new line joins the stock move of the order's first line of the same way, so the order must
  // already have such a line. Sharing the move lets the product be moved together with the others
  // when the order is finished.
  const [{ stockMove }] = linesOf(database, order, way);
  // The planned quantity is 0 and the given one is the real quantity, so an added product is never
  // reported as missing. The order field is written last, under the name that linesOf reads.
  const line = database.insert(models.StockMoveLine, {
    ...ways[way],
    stockMove,
    product: product.id,
    productName: product.name,
    unit: product.unit,
    trackingNumber: number ? existingRecord(call, models.TrackingNumber, number).id : null,
    qty: 0,
    realQty: quantity(body.qty, 'qty'),
    [`${way}ManufOrder`]: order.id,
  });
  // The name ends in the line's own id, which is known only after the insert.
  line.name = `${database.get(models.StockMove, stockMove).stockMoveSeq}-${line.id}`;
}

function changeQuantity(call: ServiceCall) {
  const { database, body } = call;
  const line = currentRecord(call, models.StockMoveLine, body.stockMoveLineId);
  // A line belongs to its order either as consumed or as produced, so the second field is read
  // when the first is null or undefined.
  const order = line.consumedManufOrder ?? line.producedManufOrder;
  checkInProgress(existingRecord(call, models.ManufOrder, order));
  const realQty = quantity(body.prodProductQty, 'prodProductQty');
  // Only the real quantity changes. The plan stays as it was, which keeps the difference between
  // the two visible in the lists.
  database.update(models.StockMoveLine, line.id, { realQty });
  return written('Product quantity successfully updated', line);
}

/**
 * Holds the message of a refusal, not a flag; the test itself is whether the order has a
 * wasteStockMove.
 */
const isDeclared = 'The waste of this order is declared already.';

function addWaste(call: ServiceCall, order: StoredRecord) {
  const { database, body } = call;
  checkInProgress(order);
  if (order.wasteStockMove) throw new HttpFailure(400, isDeclared);
  const product = existingRecord(call, models.Product, body.productId);
  const qty = quantity(body.qty, 'qty');
  const waste = database.insert(models.ProdProduct, {
    product: product.id,
    unit: product.unit,
    qty,
  });
  // Builds a new list instead of pushing into the stored one: with [4, 7] on the order and a new
  // record 9, the result is [4, 7, 9].
  return { wasteProdProductList: [...order.wasteProdProductList, waste.id] };
}

/**
 * A waste record does not name its order, so the order is found by searching the lists of ids.
 * Waste that no order lists passes the check.
 */
function checkWaste({ database }: ServiceCall, waste: StoredRecord): void {
  const order = database
    .all(models.ManufOrder)
    .find(({ wasteProdProductList }) => wasteProdProductList.includes(waste.id));
  if (order?.wasteStockMove) throw new HttpFailure(400, isDeclared);
}

/** Takes the waste of an order out of the stock, once and for all. */
export function declareWaste({ database, body }: ServiceCall) {
  const { id, version } = body.data.context;
  const order = database.get(models.ManufOrder, id);
  // Failures here are of another class than in the handlers above, with a title next to the
  // message. Each check below relies on refuse throwing, since nothing returns after it.
  const refuse = (message: string) => {
    throw new ServiceFailure('Waste declaration', message);
  };
  // The version may arrive as text, and a strict comparison of '3' with 3 would refuse a record
  // that is up to date.
  if (Number(version) !== order.version) {
    refuse('The record was changed by somebody else. Refresh it and try again.');
  }
  if (order.wasteStockMove) refuse(isDeclared);
  if (order.wasteProdProductList.length === 0) refuse('There is no waste to declare.');
  // The move is created in its realized state because the loop below takes the goods out at once;
  // it never passes through the planned state that finishing an order looks for.
  const move = database.insert(models.StockMove, {
    ...ways.consumed,
    typeSelect: 1,
    statusSelect: realizedMove,
    company: order.company,
    origin: order.manufOrderSeq,
    estimatedDate: day(0),
    realDate: day(0),
  });
  // The number is built from the id and so has to wait for the insert. Id 12 gives WST00012, and
  // ids of more than five digits are kept whole.
  move.stockMoveSeq = `WST${String(move.id).padStart(5, '0')}`;
  move.name = move.stockMoveSeq;
  // Each waste record becomes one line whose real quantity equals its quantity, and the same
  // amount is subtracted at the source location. No other location gains it, so the total stock
  // goes down.
  for (const wasteId of order.wasteProdProductList) {
    const { product, unit, qty } = database.get(models.ProdProduct, wasteId);
    const productName = database.get(models.Product, product).name;
    const line = { product, productName, unit, qty, realQty: qty };
    database.insert(models.StockMoveLine, { ...ways.consumed, ...line, stockMove: move.id });
    changeStock(database, { product, stockLocation: ways.consumed.fromStockLocation }, -qty);
  }
  // This link is what makes the declaration final, as the checks on waste look for it.
  database.update(models.ManufOrder, order.id, { wasteStockMove: move.id });
  return { reload: true };
}

export const prodProductServices: Route[] = [
  listService('consumed'),
  listService('produced'),
  { method: 'PUT', path: '/ws/yav/manuf-order/update-product-qty', handle: changeQuantity },
  updateService({
    model: models.ManufOrder,
    method: 'POST',
    path: 'manuf-order/:id/add-product',
    messageStatus: 'Product successfully added',
    prepare: addProduct,
  }),
  updateService({
    model: models.ManufOrder,
    method: 'POST',
    path: 'manuf-order/:id/waste-product',
    messageStatus: 'Waste product successfully added',
    prepare: addWaste,
  }),
  updateService({
    model: models.ProdProduct,
    path: 'manuf-order/waste-product/:id',
    fields: { qty: 'qty' },
    messageStatus: 'Waste product successfully updated',
    prepare: checkWaste,
  }),
];
