/*
 * Expands a short table of orders into linked rows: orders, operations, periods of work, stock
 * moves with their lines, and production orders. When the module loads, a loop takes each table
 * row and adds its operations first and its moves after them. The shared arrays grow along the
 * way, and their lengths supply the next ids. The order rows are built last, because they read
 * their dates from the operations. planManufOrder.ts reuses plannedOperation, ways and startOfWork
 * for orders that are made later.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { productNamed } from '../base/products.ts';
import { people } from '../base/users.ts';
import { amountInWarehouse, locations } from '../stock/warehouse.ts';
import { models } from './models.ts';
import { processes, processLines } from './processes.ts';
import { statuses } from './statuses.ts';

const { draft, canceled, planned, inProgress, standBy, finished, merged } = statuses;
/**
 * The same numbers as in prioritySelect of definitions.ts.
 */
const [low, normal, high, urgent] = [1, 2, 3, 4];

type OrderRow = {
  product: string;
  /**
   * Chooses both the steps and the components in processes.
   */
  kind: keyof typeof processes;
  /**
   * Multiplies the components too: 10 wheels at 2 tapes each plan 20 pieces of RIM-TAPE.
   */
  qty: number;
  status: number;
  priority: number;
  /** Days from today to its start. */
  day: number;
  /** Operations that are finished already. */
  done?: number;
  /** Nobody works on its next operation yet. */
  isWaiting?: true;
  /** What was taken out of the stock already. */
  used?: Record<string, number>;
  /** Id of the sale order that it serves, which is that of the delivery too. */
  saleOrder?: number;
  client?: number;
  /**
   * Id of another row of the table, counted from 1.
   */
  parent?: number;
  /**
   * Spread last over the finished row, so it wins over computed values such as the empty note.
   */
  more?: Record<string, unknown>;
};

/**
 * The place in the table decides the id. The parent fields, productionOrders and the ids in
 * manufacturing.test.ts count on it, as do the ids of operations and moves, so a row put in the
 * middle shifts them all. New rows belong at the end.
 */
const orderRows: OrderRow[] = [
  {
    product: 'WHL-REAR-700',
    kind: 'wheel',
    qty: 10,
    status: inProgress,
    priority: high,
    day: 0,
    done: 1,
    isWaiting: true,
    used: { 'RIM-700': 10, 'RIM-TAPE': 8 },
    saleOrder: 8,
    client: 1,
    more: { note: '<p>Count the spokes that are left in the box.</p>' },
  },
  {
    product: 'FLANEUR-M',
    kind: 'bicycle',
    qty: 4,
    status: inProgress,
    priority: normal,
    day: 0,
    saleOrder: 14,
    client: 5,
    more: {
      moCommentFromSaleOrder: '<p>The city wants its <b>arms on the frame</b>.</p>',
      moCommentFromSaleOrderLine: '<p>Bells on the left.</p>',
    },
  },
  {
    product: 'FRM-STEEL-54',
    kind: 'frame',
    qty: 4,
    status: standBy,
    priority: normal,
    day: -1,
    done: 1,
    parent: 2,
  },
  {
    product: 'WHL-FRONT-700',
    kind: 'wheel',
    qty: 4,
    status: planned,
    priority: normal,
    day: 0,
    parent: 2,
  },
  {
    product: 'RANDO-L',
    kind: 'bicycle',
    qty: 2,
    status: planned,
    priority: urgent,
    day: 1,
    saleOrder: 4,
    client: 4,
  },
  {
    product: 'PORTEUR',
    kind: 'bicycle',
    qty: 3,
    status: planned,
    priority: high,
    day: 2,
    saleOrder: 5,
    client: 5,
  },
  { product: 'FRM-STEEL-58', kind: 'frame', qty: 6, status: planned, priority: low, day: 3 },
  { product: 'WHL-FRONT-700', kind: 'wheel', qty: 20, status: planned, priority: low, day: 6 },
  {
    product: 'FLANEUR-L',
    kind: 'bicycle',
    qty: 4,
    status: planned,
    priority: normal,
    day: 9,
    saleOrder: 14,
    client: 5,
  },
  { product: 'PETIT-TOUR', kind: 'bicycle', qty: 6, status: planned, priority: normal, day: 13 },
  { product: 'WHL-REAR-700', kind: 'wheel', qty: 12, status: finished, priority: normal, day: -3 },
  {
    product: 'RANDO-M',
    kind: 'bicycle',
    qty: 5,
    status: finished,
    priority: high,
    day: -6,
    saleOrder: 17,
    client: 3,
  },
  { product: 'FRM-STEEL-54', kind: 'frame', qty: 8, status: finished, priority: low, day: -12 },
  { product: 'FLANEUR-S', kind: 'bicycle', qty: 4, status: draft, priority: normal, day: 16 },
  { product: 'E-ASSIST', kind: 'bicycle', qty: 1, status: canceled, priority: low, day: -5 },
  { product: 'WHL-FRONT-700', kind: 'wheel', qty: 2, status: merged, priority: normal, day: 6 },
];

/** Orders of one production order, which link them. */
const productionOrders = [[2, 3, 4, 9], [5]];

/**
 * Minutes of the day as a clock time: 510 gives '08:30'. It does not wrap at midnight, so a day's
 * steps must end before 1440.
 */
const time = (minutes: number): string =>
  [Math.floor(minutes / 60), minutes % 60].map((part) => String(part).padStart(2, '0')).join(':');

/**
 * For the seeds this is worked out once, when the module loads.
 */
const minutesAgo = (minutes: number): string =>
  new Date(Date.now() - minutes * 60_000).toISOString();

export const startOfWork = 7 * 60;
/**
 * Serves orders and operations alike. Draft, planned, canceled and merged ones get no real start.
 */
const hasStarted = (status: number): boolean => [inProgress, standBy, finished].includes(status);

/**
 * Operations share the status of their order unless it is in progress or standing by. Then the
 * first ones, as many as done says, are finished, the next one takes the order's status and the
 * rest are planned. The frame order on stand-by with one done gives finished, stand-by, planned.
 * With isWaiting the next one is planned as well, as in the first order.
 */
function operationStatus({ status, done = 0, isWaiting }: OrderRow, index: number): number {
  if (status !== inProgress && status !== standBy) return status;
  if (index < done) return finished;
  return index === done && !isWaiting ? status : planned;
}

const operations: Row[] = [];
const periods: Row[] = [];

/** An operation as it stands before anybody works on it; `start` counts in minutes of the day. */
export function plannedOperation(place: number, offset: number, start: number) {
  // The place is an index into processLines, and the id of that process line is one higher.
  const { name, priority, workCenter, machine, minutes } = processLines[place];
  // Durations are stored in seconds: 120 minutes make 7200. A step with a machine counts half of
  // that as machine time, a step without one counts none.
  const seconds = minutes * 60;
  return {
    operationName: name,
    name,
    statusSelect: planned,
    priority,
    prodProcessLine: place + 1,
    workCenter,
    machine,
    plannedDuration: seconds,
    plannedHumanDuration: seconds,
    plannedMachineDuration: machine ? seconds / 2 : 0,
    plannedStartDateT: moment(offset, time(start)),
    plannedEndDateT: moment(offset, time(start + minutes)),
    realDuration: 0,
  };
}

/**
 * Lays the steps of one order end to end from the start of work. A wheel is laced from 07:00 to
 * 08:30 and trued from 08:30 to 10:30.
 */
function addOperations(order: OrderRow, manufOrder: number): void {
  let start = startOfWork;
  let index = 0;
  for (const [place, line] of processLines.entries()) {
    // The place runs over the steps of every kind, while index counts only those of this order.
    // The first bicycle step has place 5 but index 0.
    if (line.kind !== order.kind) continue;
    const statusSelect = operationStatus(order, index);
    const operation = plannedOperation(place, order.day, start);
    const { plannedStartDateT, plannedEndDateT, plannedDuration } = operation;
    // Whatever the hour, work that goes on today has begun before now.
    const [from, to] =
      order.status === finished
        ? [plannedStartDateT, plannedEndDateT]
        : [minutesAgo(100 + line.minutes), minutesAgo(100)];
    // Work that is under way began 95 minutes ago, five minutes after the finished step before it
    // ended.
    const began = statusSelect === finished ? from : minutesAgo(95);
    // Taken before the push, so that ids start at 1 without gaps.
    const id = operations.length + 1;
    operations.push({
      ...operation,
      id,
      manufOrder,
      statusSelect,
      // One has no end yet.
      plannedEndDateT: order.status === draft ? null : plannedEndDateT,
      realStartDateT: hasStarted(statusSelect) ? began : null,
      realEndDateT: statusSelect === finished ? to : null,
      realDuration: statusSelect === finished ? plannedDuration : 0,
    });
    const period = { operationOrder: id, startedBy: people.tom };
    if (statusSelect === finished) {
      periods.push({ ...period, startingDateTime: from, stoppingDateTime: to });
    } else if (hasStarted(statusSelect)) {
      // A closed stretch of 35 minutes. An operation on stand-by has only this one, so nobody is
      // at work on it.
      periods.push({
        ...period,
        startingDateTime: began,
        stoppingDateTime: minutesAgo(60),
      });
      if (statusSelect === inProgress) {
        // Without a stop time the period is still running; it adds 20 minutes so far.
        periods.push({ ...period, startingDateTime: minutesAgo(20), stoppingDateTime: null });
      }
    }
    start += line.minutes;
    index += 1;
  }
}

const moves: Row[] = [];
const moveLines: Row[] = [];
/**
 * Moves and move lines both count from here, each within their own model.
 */
const firstMove = 2001;
const [plannedMove, realizedMove] = [2, 3];
const [available, missing] = [1, 3];

/** The products that an order takes out of the stock, or brings into it, have a move of their own. */
export const ways = {
  consumed: { fromStockLocation: locations.warehouse, toStockLocation: locations.production },
  produced: { fromStockLocation: locations.production, toStockLocation: locations.warehouse },
};

/**
 * Adds one move with a line for each product. A finished order has its move realized with full
 * quantities, any other keeps it planned.
 */
function addMove(
  { status, day: offset, kind, used = {} }: OrderRow,
  type: keyof typeof ways,
  manufOrder: number,
  products: Array<[code: string, qty: number]>,
): void {
  const isDone = status === finished;
  // Finds something only if addOperations has run for this order. Only the consumed lines of
  // frames use it.
  const firstOperation = operations.find((operation) => operation.manufOrder === manufOrder)?.id;
  const id = firstMove + moves.length;
  const stockMoveSeq = `PRD${String(moves.length + 1).padStart(5, '0')}`;
  moves.push({
    ...ways[type],
    id,
    stockMoveSeq,
    name: stockMoveSeq,
    typeSelect: 1,
    statusSelect: isDone ? realizedMove : plannedMove,
    company: 1,
    estimatedDate: day(offset),
    realDate: isDone ? day(offset) : null,
    createdOn: moment(offset - 5),
  });
  for (const [code, qty] of products) {
    const product = productNamed(code);
    // Each line is compared on its own with the stock; an amount that is just enough counts as
    // available.
    const availability = amountInWarehouse(product.id) >= qty ? available : missing;
    // The computed key fills either consumedManufOrder or producedManufOrder, which ties the line
    // to its order and tells its direction. The real quantity of an unfinished order comes from
    // used, or is 0: the first order plans 20 tapes and has taken 8.
    moveLines.push({
      ...ways[type],
      id: firstMove + moveLines.length,
      stockMove: id,
      name: `${stockMoveSeq}-${moveLines.length + 1}`,
      product: product.id,
      productName: product.name,
      unit: product.unit,
      qty,
      realQty: isDone ? qty : (used[code] ?? 0),
      trackingNumber: null,
      availableStatus: type === 'consumed' && !isDone ? availability : null,
      [`${type}ManufOrder`]: manufOrder,
      consumedOperationOrder: type === 'consumed' && kind === 'frame' ? firstOperation : null,
    });
  }
}

for (const [index, order] of orderRows.entries()) {
  const id = index + 1;
  addOperations(order, id);
  // Draft, canceled and merged orders have operations but touch no stock.
  if (![planned, inProgress, standBy, finished].includes(order.status)) continue;
  const components = processes[order.kind].components;
  addMove(
    order,
    'consumed',
    id,
    components.map(([code, qty]) => [code, qty * order.qty]),
  );
  addMove(order, 'produced', id, [[order.product, order.qty]]);
}

/**
 * Relies on the operations of an order standing in the sequence of their steps.
 */
const lastOperation = (manufOrder: number): Row | undefined =>
  operations.findLast((operation) => operation.manufOrder === manufOrder);

const firstStart = (manufOrder: number): unknown =>
  operations.find((operation) => operation.manufOrder === manufOrder)?.realStartDateT ?? null;

/**
 * Must come after the loop above, or there would be no operations to take the dates from. A draft
 * ends up without a planned end, since its operations have none. The links to production orders
 * are derived from productionOrders: order 9 gets [1], order 5 gets [2], order 1 gets an empty
 * list.
 */
const manufOrders = orderRows.map((order, index) => {
  const id = index + 1;
  const product = productNamed(order.product);
  const isDone = order.status === finished;
  const end = lastOperation(id)?.plannedEndDateT ?? null;
  return {
    id,
    manufOrderSeq: `MO${String(101 + index).padStart(5, '0')}`,
    typeSelect: 1,
    statusSelect: order.status,
    prioritySelect: order.priority,
    product: product.id,
    unit: product.unit,
    qty: order.qty,
    company: 1,
    workshopStockLocation: locations.workshop,
    clientPartner: order.client ?? null,
    saleOrderSet: order.saleOrder ? [order.saleOrder] : [],
    productionOrderSet: productionOrders.flatMap((ids, place) =>
      ids.includes(id) ? place + 1 : [],
    ),
    parentMO: order.parent ?? null,
    plannedStartDateT: moment(order.day, time(startOfWork)),
    plannedEndDateT: end,
    realStartDateT: hasStarted(order.status) ? firstStart(id) : null,
    realEndDateT: isDone ? end : null,
    wasteProdProductList: id === 1 ? [1] : [],
    wasteStockMove: null,
    note: null,
    ...order.more,
  };
});

/**
 * The product of the single waste row below, to which the first order points with id 1.
 */
const spokes = productNamed('SPK-272');

export const orderRecords: Records = {
  [models.ManufOrder]: manufOrders,
  [models.OperationOrder]: operations,
  [models.OperationOrderDuration]: periods,
  [models.ProductionOrder]: productionOrders.map((manufOrderSet, index) => ({
    id: index + 1,
    productionOrderSeq: `PO${String(index + 11).padStart(5, '0')}`,
    manufOrderSet,
  })),
  [models.ProdProduct]: [{ id: 1, product: spokes.id, unit: spokes.unit, qty: 1 }],
  [models.StockMove]: moves,
  [models.StockMoveLine]: moveLines,
};
