/*
 * Serves the cart and sale order requests. A cart and a direct order both end in the same
 * function, which prices the wanted products and writes the order with its lines. The status
 * service then lets an order go from draft to finalized to confirmed, and confirming it plans the
 * delivery and any manufacturing that the stock cannot cover. Failures are thrown as HTTP errors
 * before the order is written, so a refused request leaves no partial quotation.
 */
import type { StoredRecord } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { existingRecord, quantity, written } from '../../services/suiteReply.ts';
import { statusService, updateService } from '../../services/writeServices.ts';
import { day } from '../../suite/dates.ts';
import { planManufOrder } from '../manufacturing/planManufOrder.ts';
import { updateAvailability } from '../stock/availability.ts';
import { stockLine } from '../stock/stockQuantities.ts';
import { locations } from '../stock/warehouse.ts';
import { lineAmounts, orderAmounts } from './amounts.ts';
import { lineProduct } from './carts.ts';
import { models } from './models.ts';
import { clientDetails, orderReference } from './orders.ts';
import { priceListFor, pricesFor } from './prices.ts';

/**
 * An order moves through these numbers one step at a time; the status service below lists the
 * permitted predecessors.
 */
const [draft, finalized, confirmed] = [1, 2, 3];
const plannedMove = 2;
const outgoingMove = 2;

type Wanted = { product: StoredRecord; qty: number };

/** Writes a quotation with the prices that this client gets today. */
function createQuotation(
  { database, user }: ServiceCall,
  { partner, company, wanted }: { partner: StoredRecord; company: number; wanted: Wanted[] },
): StoredRecord {
  // Checked before the first insert, so neither an empty cart nor an empty request leaves an order
  // without lines.
  if (wanted.length === 0) throw new HttpFailure(400, 'There are no products to order.');
  const list = priceListFor(database, partner);
  // The lines are computed before the order exists because its totals are summed from them, but
  // stored after it because they need its id.
  const lines = wanted.map(({ product, qty }, index) => {
    const { price, priceDiscounted } = pricesFor(database, { product, qty, company, list });
    return {
      product: product.id,
      productName: product.name,
      unit: product.salesUnit ?? product.unit,
      qty,
      sequence: index + 1,
      ...lineAmounts(price, qty, priceDiscounted),
    };
  });
  const order = database.insert(models.SaleOrder, {
    company,
    clientPartner: partner.id,
    currency: database.get(models.Company, company).currency,
    priceList: list?.id ?? null,
    stockLocation: locations.warehouse,
    creationDate: day(0),
    endOfValidityDate: day(30),
    createdBy: user.id,
    ...orderAmounts(lines),
  });
  // The reference is built from the id, which is known only after the insert, so the reference and
  // the client details follow in a second step.
  const saleOrderSeq = orderReference(order.id);
  const address = database.find(models.Address, partner.mainAddress);
  Object.assign(order, { saleOrderSeq, ...clientDetails(saleOrderSeq, partner, address) });
  for (const line of lines) database.insert(models.SaleOrderLine, { ...line, saleOrder: order.id });
  return order;
}

function orderProducts(call: ServiceCall) {
  const { saleOrderLineList = [], clientPartnerId } = call.body;
  const partner = existingRecord(call, models.Partner, clientPartnerId);
  // Products and quantities are resolved for the whole list before anything is written, so one bad
  // line rejects the complete order. The product is looked up before its quantity is read.
  const wanted = saleOrderLineList.map((line: Record<string, unknown>) => ({
    product: existingRecord(call, models.Product, line.productId),
    qty: quantity(line.quantity, 'quantity'),
  }));
  // A user without an active company orders for company 1.
  const company = call.user.activeCompany ?? 1;
  return written(
    'Sale quotation successfully created',
    createQuotation(call, { partner, company, wanted }),
  );
}

/** The stored products of a confirmed order wait for the warehouse, or for the workshop first. */
function planDelivery(call: ServiceCall, order: StoredRecord): void {
  const { database } = call;
  const way = { fromStockLocation: locations.warehouse, toStockLocation: locations.clients };
  // Pairs the lines of this order with their products and keeps the storable ones. A line whose
  // product is not found drops out here too, and an order with no line left gets no stock move.
  const lines = database
    .all(models.SaleOrderLine)
    .filter((line) => line.saleOrder === order.id)
    .map((line) => ({ line, product: database.find(models.Product, line.product) }))
    .filter(({ product }) => product?.productTypeSelect === 'storable');
  if (lines.length === 0) return;
  const move = database.insert(models.StockMove, {
    ...way,
    typeSelect: outgoingMove,
    statusSelect: plannedMove,
    partner: order.clientPartner,
    toAddress: database.get(models.Partner, order.clientPartner).mainAddress,
    toAddressStr: order.deliveryAddressStr,
    company: order.company,
    origin: order.saleOrderSeq,
    saleOrderSet: [order.id],
    estimatedDate: day(2),
  });
  move.stockMoveSeq = `DEL${String(move.id).padStart(5, '0')}`;
  move.name = move.stockMoveSeq;
  for (const { line, product } of lines) {
    database.insert(models.StockMoveLine, {
      ...way,
      stockMove: move.id,
      name: `${move.stockMoveSeq}-${line.id}`,
      product: line.product,
      productName: product?.name,
      unit: line.unit,
      qty: line.qty,
      realQty: 0,
      reservedQty: 0,
      qtyInvoiced: 0,
      saleOrderLine: line.id,
      isRealQtyModifiedByUser: false,
      conformitySelect: 0,
    });
    const place = { stockLocation: locations.warehouse, product: line.product };
    // What the warehouse lacks is manufactured: with 5 ordered and 3 in stock, 2 are planned; with
    // 8 in stock the result is -3 and nothing is planned. A product without a stock line counts as
    // 0.
    const qty = line.qty - (stockLine(database, place)?.currentQty ?? 0);
    if (product && qty > 0) planManufOrder(call, { product, qty, saleOrder: order });
  }
  // Runs after the move lines are inserted, since it reads them to judge the new delivery.
  updateAvailability(database);
}

const linesOf = ({ database }: ServiceCall, cart: StoredRecord): StoredRecord[] =>
  database.all(models.CartLine).filter((line) => line.cart === cart.id);

/**
 * The lines are filtered into a new array first, so removing them does not disturb the loop.
 */
function clear(call: ServiceCall, cart: StoredRecord): void {
  for (const { id } of linesOf(call, cart)) call.database.remove(models.CartLine, id);
}

/**
 * Called first by the three cart services, so that nothing in the cart of another user is read
 * further or changed.
 */
function checkOwner({ user }: ServiceCall, cart: StoredRecord): void {
  if (cart.user !== user.id) throw new HttpFailure(403, 'This is the cart of somebody else.');
}

function addToCart(call: ServiceCall, cart: StoredRecord): void {
  const { database, body } = call;
  checkOwner(call, cart);
  const product = existingRecord(call, models.Product, body.productId);
  const qty = quantity(body.qty, 'qty');
  // A product has one line per cart. Adding 1 to a line of 2 makes it 3 instead of creating a
  // second line.
  const known = linesOf(call, cart).find((line) => line.product === product.id);
  if (known) database.update(models.CartLine, known.id, { qty: known.qty + qty });
  else database.insert(models.CartLine, { cart: cart.id, qty, ...lineProduct(product) });
}

function orderCart(call: ServiceCall, cart: StoredRecord) {
  checkOwner(call, cart);
  const { database } = call;
  const partner = database.find(models.Partner, cart.partner);
  // A cart may exist without a customer, but prices depend on one, so validation stops here and
  // the lines stay in the cart.
  if (!partner) throw new HttpFailure(400, 'The cart has no customer.');
  const wanted = linesOf(call, cart).map(({ product, qty }) => ({
    product: database.get(models.Product, product),
    qty,
  }));
  // The quotation comes before the clearing: if it throws, for instance because the cart is empty,
  // the cart keeps its lines and its customer.
  createQuotation(call, { partner, company: cart.company, wanted });
  clear(call, cart);
  // The change for the cart itself: it loses its customer, so the next validation needs one to be
  // chosen again.
  return { partner: null };
}

export const saleServices: Route[] = [
  updateService({
    model: models.Cart,
    path: 'cart/add-line/:id',
    messageStatus: 'Product successfully added to the cart',
    prepare: addToCart,
  }),
  updateService({
    model: models.Cart,
    path: 'cart/validate/:id',
    messageStatus: 'Sale quotation successfully created',
    prepare: orderCart,
  }),
  updateService({
    model: models.Cart,
    path: 'cart/empty/:id',
    messageStatus: 'Cart successfully emptied',
    prepare: (call, cart) => {
      checkOwner(call, cart);
      clear(call, cart);
    },
  }),
  { method: 'POST', path: '/ws/yav/sale-order', handle: orderProducts },
  statusService({
    model: models.SaleOrder,
    path: 'sale-order/status/:id',
    member: 'toStatus',
    to: { finalize: finalized, confirm: confirmed },
    from: { [finalized]: [draft], [confirmed]: [finalized] },
    messageStatus: 'Sale order status successfully updated',
    prepare: (call, order, status) => {
      // Finalizing needs no further work; the delivery and the order date belong to confirmation
      // alone.
      if (status !== confirmed) return;
      planDelivery(call, order);
      return { orderDate: day(0) };
    },
  }),
];
