/*
 * Carries out the status changes of operations and manufacturing orders, with their effects on
 * working time and stock. The two status services at the end take the allowed transitions from
 * tables and use changeOperation and changeOrder to do the side effects and supply further field
 * values. Starting an operation also starts its order; finishing an order finishes its remaining
 * operations and then moves the goods. Working time is kept as periods per worker, and a period
 * without a stopping time is still running.
 */
import { type StoredRecord, timestamp } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { statusService } from '../../services/writeServices.ts';
import { day } from '../../suite/dates.ts';
import { updateAvailability } from '../stock/availability.ts';
import { changeStock } from '../stock/stockQuantities.ts';
import { models } from './models.ts';
import { statuses } from './statuses.ts';

const { planned, inProgress, standBy, finished } = statuses;
const plannedMove = 2;
const realizedMove = 3;

/**
 * Keyed by the status to reach, with the statuses it may be reached from. An operation in progress
 * may be started again because a second worker can join it.
 */
const from = {
  [inProgress]: [planned, inProgress, standBy],
  [standBy]: [inProgress],
  [finished]: [inProgress, standBy],
};
const to = { [inProgress]: inProgress, [standBy]: standBy, [finished]: finished };

const periodsOf = ({ database }: ServiceCall, operation: StoredRecord): StoredRecord[] =>
  database
    .all(models.OperationOrderDuration)
    .filter((period) => period.operationOrder === operation.id);

const isRunning = ({ stoppingDateTime }: StoredRecord): boolean => !stoppingDateTime;

/**
 * Periods already closed are passed over, so calling this twice does not move an earlier stopping
 * time.
 */
function stop({ database }: ServiceCall, periods: StoredRecord[]): void {
  for (const { id } of periods.filter(isRunning)) {
    database.update(models.OperationOrderDuration, id, { stoppingDateTime: timestamp() });
  }
}

/**
 * Parsed times are in milliseconds, so 90,000 between start and stop gives 90 seconds. Both times
 * must be set: a period still running has no end to measure.
 */
const seconds = ({ startingDateTime, stoppingDateTime }: StoredRecord): number =>
  Math.max(0, Date.parse(stoppingDateTime) - Date.parse(startingDateTime)) / 1000;

/** Work on an operation is work on its order. */
function startOrder({ database }: ServiceCall, { manufOrder }: StoredRecord): void {
  const order = database.get(models.ManufOrder, manufOrder);
  if (order.statusSelect === inProgress) return;
  // Accepts a planned order or one on stand-by; drafts, for example, are refused.
  if (!from[inProgress].includes(order.statusSelect)) {
    throw new HttpFailure(400, 'The manufacturing order is closed.');
  }
  // Resuming after a stand-by keeps the time of the first start.
  const realStartDateT = order.realStartDateT ?? timestamp();
  database.update(models.ManufOrder, order.id, { statusSelect: inProgress, realStartDateT });
}

/** Each worker has periods of his own; an operation pauses when the last one does. */
function changeOperation(call: ServiceCall, operation: StoredRecord, status: unknown) {
  const { database, user } = call;
  const periods = periodsOf(call, operation);
  const own = periods.filter((period) => period.startedBy === user.id);
  if (status === inProgress) {
    if (own.some(isRunning))
      throw new HttpFailure(400, 'You are working on this operation already.');
    // Comes before the insert, so that an order that refuses to start leaves no running period
    // behind.
    startOrder(call, operation);
    database.insert(models.OperationOrderDuration, {
      operationOrder: operation.id,
      startedBy: user.id,
      startingDateTime: timestamp(),
      stoppingDateTime: null,
    });
    return { realStartDateT: operation.realStartDateT ?? timestamp() };
  }
  if (status === standBy) {
    stop(call, own);
    // Only the caller's periods were stopped. If a colleague still works on the operation, the
    // status given back is in progress although stand-by was asked for. The list was read before
    // the stop, so this test relies on the update changing those same objects.
    return { statusSelect: periods.some(isRunning) ? inProgress : standBy };
  }
  stop(call, periods);
  // Everybody's periods have to be stopped before this sum, because a single open one would turn
  // the whole total into NaN.
  const realDuration = Math.round(periods.reduce((total, period) => total + seconds(period), 0));
  return { realEndDateT: timestamp(), realDuration };
}

/** What was consumed leaves the stock, and what was produced comes into it. */
function moveProducts({ database }: ServiceCall, order: StoredRecord): void {
  // Several lines can share a move, so the ids are collected in a set and each move is updated
  // once, after the loop. Realizing a move at its first line would make the check below skip its
  // remaining lines.
  const moved = new Set<number>();
  for (const line of database.all(models.StockMoveLine)) {
    const isOfOrder = [line.consumedManufOrder, line.producedManufOrder].includes(order.id);
    const move = isOfOrder ? database.get(models.StockMove, line.stockMove) : undefined;
    // Leaves out the lines of other orders, whose move is undefined, and moves that are no longer
    // planned, so goods already moved are not moved again.
    if (move?.statusSelect !== plannedMove) continue;
    moved.add(move.id);
    const { product, trackingNumber, realQty, fromStockLocation, toStockLocation } = line;
    // Stock follows the real quantity, not the planned one: with 10 planned and 8 counted, 8 leave
    // the source location and 8 arrive at the target.
    changeStock(database, { product, trackingNumber, stockLocation: fromStockLocation }, -realQty);
    changeStock(database, { product, trackingNumber, stockLocation: toStockLocation }, realQty);
    line.availableStatus = null;
  }
  for (const id of moved) {
    database.update(models.StockMove, id, { statusSelect: realizedMove, realDate: day(0) });
  }
  // Runs last, once the quantities and the move statuses are both up to date.
  updateAvailability(database);
}

function changeOrder(call: ServiceCall, order: StoredRecord, status: unknown) {
  const { database } = call;
  if (status === inProgress) return { realStartDateT: order.realStartDateT ?? timestamp() };
  // Finishing concerns every operation not finished yet, even one never started; stand-by concerns
  // only those in progress.
  const open = database
    .all(models.OperationOrder)
    .filter((operation) => operation.manufOrder === order.id)
    .filter(({ statusSelect }) =>
      status === finished ? statusSelect !== finished : statusSelect === inProgress,
    );
  for (const operation of open) {
    // Finishing goes through changeOperation to get the end time and the real duration. On
    // stand-by there are no such values, and the stop below ends the periods of all workers, not
    // just the caller's.
    const values = status === finished ? changeOperation(call, operation, finished) : {};
    stop(call, periodsOf(call, operation));
    database.update(models.OperationOrder, operation.id, { ...values, statusSelect: status });
  }
  if (status !== finished) return;
  moveProducts(call, order);
  return { realEndDateT: timestamp() };
}

/**
 * Orders are stricter than operations: one in progress cannot be started again, and one on
 * stand-by must be resumed before it can be finished.
 */
export const workServices: Route[] = [
  statusService({
    model: models.OperationOrder,
    path: 'operation-order/:id',
    to,
    from,
    messageStatus: 'Operation order status successfully updated',
    prepare: changeOperation,
  }),
  statusService({
    model: models.ManufOrder,
    path: 'manuf-order/:id',
    to,
    from: { ...from, [inProgress]: [planned, standBy], [finished]: [inProgress] },
    messageStatus: 'Manufacturing order status successfully updated',
    prepare: changeOrder,
  }),
];
