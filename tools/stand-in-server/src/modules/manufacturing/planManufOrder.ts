/*
 * Creates a manufacturing order while the server runs, for goods that a sale order lacks. It
 * checks that the product is made here, lays out the operations for today, stores the order, and
 * then stores the operations and the two stock moves that refer to its id. The result is shaped
 * like the seeded orders, since steps, components and move directions come from the same sources.
 * Nothing is returned; a product that does not qualify is passed over silently.
 */
import type { StoredRecord } from '../../database/Database.ts';
import type { ServiceCall } from '../../http/routes.ts';
import { day, moment } from '../../suite/dates.ts';
import { productNamed } from '../base/products.ts';
import { locations } from '../stock/warehouse.ts';
import { models } from './models.ts';
import { plannedOperation, startOfWork, ways } from './orders.ts';
import { processes, processLines } from './processes.ts';
import { statuses } from './statuses.ts';

const high = 3;
const internalMove = 1;
const plannedMove = 2;

type Wanted = { product: StoredRecord; qty: number; saleOrder: StoredRecord };

/**
 * Writes to the database what its namesake in orders.ts does for the seeds, with nothing taken or
 * delivered yet.
 */
function addMove(
  { database }: ServiceCall,
  order: StoredRecord,
  way: keyof typeof ways,
  products: Array<{ id: number; qty: number }>,
): void {
  const move = database.insert(models.StockMove, {
    ...ways[way],
    typeSelect: internalMove,
    statusSelect: plannedMove,
    company: order.company,
    estimatedDate: day(0),
  });
  // The number is built from the id, so it can only be set after the insert.
  move.stockMoveSeq = `PRD${String(move.id).padStart(5, '0')}`;
  move.name = move.stockMoveSeq;
  for (const { id, qty } of products) {
    const { name: productName, unit } = database.get(models.Product, id);
    database.insert(models.StockMoveLine, {
      ...ways[way],
      stockMove: move.id,
      name: move.stockMoveSeq,
      product: id,
      productName,
      unit,
      qty,
      realQty: 0,
      [`${way}ManufOrder`]: order.id,
    });
  }
}

/** Has the workshop make today what a sale order lacks, if it is something that is made here. */
export function planManufOrder(call: ServiceCall, { product, qty, saleOrder }: Wanted): void {
  const { database } = call;
  // A product without a category gives undefined, which is no key of processes and so counts as
  // not made here.
  const kind: string = database.find(models.ProductCategory, product.productCategory)?.code;
  const isMadeHere = kind in processes && product.procurementMethodSelect !== 'buy';
  // Without the ManufOrder model in the schema there is nowhere to store an order.
  if (!isMadeHere || !database.schema[models.ManufOrder]) return;

  const places = [...processLines.keys()].filter((place) => processLines[place].kind === kind);
  let start = startOfWork;
  const operations = places.map((place) => {
    // Each step starts where the one before ends: 07:00, 09:00 and 10:30 for a bicycle.
    const operation = plannedOperation(place, 0, start);
    start += processLines[place].minutes;
    return operation;
  });
  const order = database.insert(models.ManufOrder, {
    typeSelect: 1,
    statusSelect: statuses.planned,
    prioritySelect: high,
    product: product.id,
    unit: product.unit,
    qty,
    company: saleOrder.company,
    workshopStockLocation: locations.workshop,
    clientPartner: saleOrder.clientPartner,
    saleOrderSet: [saleOrder.id],
    plannedStartDateT: moment(0, '07:00'),
    plannedEndDateT: operations.at(-1)?.plannedEndDateT,
  });
  // Continues the seeded numbers, where id 1 is MO00101: id 17 becomes MO00117.
  order.manufOrderSeq = `MO${String(100 + order.id).padStart(5, '0')}`;
  for (const operation of operations) {
    database.insert(models.OperationOrder, { ...operation, manufOrder: order.id });
  }
  const { components } = processes[kind as keyof typeof processes];
  // Three bicycles at two tyres each need 6 of TYR-TERROIR-38. Components that are made here
  // themselves get no order of their own.
  const consumed = components.map(([code, each]) => ({
    id: productNamed(code).id,
    qty: each * qty,
  }));
  addMove(call, order, 'consumed', consumed);
  addMove(call, order, 'produced', [{ id: product.id, qty }]);
}
