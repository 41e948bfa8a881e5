/*
 * Answers questions about the stock of a product and sets its locker in a location. Quantities
 * aren't read from the product but summed on each request from its stock lines and open order
 * lines. The locker is kept on the stock line, so it applies to one location.
 */
import type { Database, StoredRecord } from '../../database/Database.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { currentRecord, written } from '../../services/suiteReply.ts';
import { models } from './models.ts';
import { stockLine } from './stockQuantities.ts';

const sum = (records: StoredRecord[], value: (record: StoredRecord) => number): number =>
  records.reduce((total, record) => total + value(record), 0);

/** Lines of confirmed orders that aren't complete yet. */
function openOrderLines(
  database: Database,
  model: string,
  order: string,
  state: string,
  product: number,
) {
  // The status belongs to the order, so it is looked up through the line's reference. Order status
  // 3 and line state 3 are different things: the first lets a line in, the second, which means
  // complete, keeps it out.
  return database.all(model).filter((line) => {
    const [status] = database.values({ model, record: line }, `${order}.statusSelect`);
    return line.product === product && status === 3 && line[state] !== 3;
  });
}

function productWithStock(call: ServiceCall) {
  const { database, body, params } = call;
  const product = currentRecord(call, models.Product, params.id);
  const lines = database.all(models.StockLocationLine).filter((line) => {
    const location = database.find(models.StockLocation, line.stockLocation);
    if (line.product !== product.id || !location) return false;
    // A requested location decides alone, whatever its type or company. Without one, only
    // locations of type 1 count, limited to the company if the request names it. Number lets ids
    // sent as strings match too.
    if (body.stockLocationId != null) return location.id === Number(body.stockLocationId);
    const isOfCompany = body.companyId == null || location.company === Number(body.companyId);
    return location.typeSelect === 1 && isOfCompany;
  });
  const realQty = sum(lines, (line) => line.currentQty);
  const allocatedQty = sum(lines, (line) => line.reservedQty);
  const sales = openOrderLines(
    database,
    models.SaleOrderLine,
    'saleOrder',
    'deliveryState',
    product.id,
  );
  const purchases = openOrderLines(
    database,
    models.PurchaseOrderLine,
    'purchaseOrder',
    'receiptState',
    product.id,
  );
  // Orders count with what is still open: a line of 10 with 4 delivered adds 6. Available stock is
  // what is held less what is reserved, so 20 held and 5 reserved leave 15; open orders don't
  // lower it.
  const object = {
    id: product.id,
    version: product.version,
    realQty,
    futureQty: sum(lines, (line) => line.futureQty),
    allocatedQty,
    saleOrderQty: sum(sales, (line) => line.qty - line.deliveredQty),
    purchaseOrderQty: sum(purchases, (line) => line.qty - line.receivedQty),
    availableStock: realQty - allocatedQty,
    buildingQty: 0,
    consumeManufOrderQty: 0,
    missingManufOrderQty: 0,
  };
  return { codeStatus: 200, messageStatus: 'Request successful', object };
}

function variantAttributes(call: ServiceCall) {
  const product = currentRecord(call, models.Product, call.params.id);
  const variant = call.database.find(models.ProductVariant, product.productVariant);
  // A product without a variant gets an empty list rather than a failure.
  return { codeStatus: 200, object: { attributes: variant?.attributes ?? [] } };
}

function changeLocker(call: ServiceCall) {
  const { database, body, params } = call;
  const product = currentRecord(call, models.Product, params.id);
  const place = { stockLocation: Number(body.stockLocationId), product: product.id };
  database.get(models.StockLocation, place.stockLocation);
  const line = stockLine(database, place);
  // Leaving out the new locker clears the present one.
  const rack = body.newLocker ?? null;
  if (line) database.update(models.StockLocationLine, line.id, { rack });
  else {
    // A product can get a locker before it has any stock there. The line then starts with zero
    // quantities, which leaves the sums in productWithStock as they were.
    const quantities = { currentQty: 0, futureQty: 0, reservedQty: 0 };
    database.insert(models.StockLocationLine, {
      ...place,
      ...quantities,
      unit: product.unit,
      rack,
    });
  }
  return written('Locker successfully changed', product);
}

export const stockProductServices: Route[] = [
  {
    method: 'POST',
    path: '/ws/yav/stock-product/fetch-product-with-stock/:id',
    handle: productWithStock,
  },
  {
    method: 'POST',
    path: '/ws/yav/stock-product/get-variant-attributes/:id',
    handle: variantAttributes,
  },
  { method: 'PUT', path: '/ws/yav/stock-product/modify-locker/:id', handle: changeLocker },
];
