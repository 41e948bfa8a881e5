/*
 * Turns each press of the stopwatch into a change of the ticket's status, its timer and its
 * periods of work. The service first checks the press against the timer, then runs the step of
 * that name. A step writes timer and history itself and returns the fields that are to change on
 * the ticket.
 */
import { type StoredRecord, timestamp } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { ServiceCall } from '../../http/routes.ts';
import { statusService } from '../../services/writeServices.ts';
import { models } from './models.ts';
import { statuses } from './statuses.ts';

const stopped = 0;
const running = 1;

/**
 * Needs both ends: a period that is still open gives NaN.
 */
const secondsOf = ({ startDateT, endDateT }: StoredRecord): number =>
  (Date.parse(endDateT) - Date.parse(startDateT)) / 1000;

/**
 * A ticket works with the first timer of its list; before the first start there is none.
 */
const timerOf = ({ database }: ServiceCall, ticket: StoredRecord) =>
  database.related({ model: models.Ticket, record: ticket }, 'timerList')[0]?.record;

const historyOf = ({ database }: ServiceCall, timer: StoredRecord) =>
  database
    .related({ model: models.Timer, record: timer }, 'timerHistoryList')
    .map(({ record }) => record);

/**
 * Reuses the ticket's timer or creates one for the user who calls, then opens a new period. The
 * ticket keeps the start of its first period, and its end is cleared.
 */
function start(call: ServiceCall, ticket: StoredRecord) {
  const { database, user } = call;
  const timer =
    timerOf(call, ticket) ??
    database.insert(models.Timer, { ticket: ticket.id, assignedToUser: user.id });
  const startDateT = timestamp();
  database.update(models.Timer, timer.id, { statusSelect: running });
  database.insert(models.TimerHistory, { timer: timer.id, startDateT, endDateT: null });
  return { startDateT: ticket.startDateT ?? startDateT, endDateT: null };
}

/** Ends the period that runs, if one does, and gives the ticket the time spent in all. */
function stop(call: ServiceCall, ticket: StoredRecord) {
  const { database } = call;
  const timer = timerOf(call, ticket);
  // Without a timer nothing was measured, so the ticket's duration stays as it is.
  if (!timer) return {};
  for (const period of historyOf(call, timer)) {
    if (!period.endDateT) {
      database.update(models.TimerHistory, period.id, { endDateT: timestamp() });
    }
  }
  database.update(models.Timer, timer.id, { statusSelect: stopped });
  // The history is read again so that the period just closed counts with its end. The sum covers
  // all periods, not the last alone: 35 and 20 minutes give 2100 + 1200 = 3300 seconds.
  const duration = historyOf(call, timer).reduce((sum, period) => sum + secondsOf(period), 0);
  return { duration: Math.round(duration) };
}

/**
 * Deletes the periods but keeps the timer, which the next start uses again.
 */
function reset(call: ServiceCall, ticket: StoredRecord) {
  const { database } = call;
  const timer = timerOf(call, ticket);
  if (timer) {
    for (const { id } of historyOf(call, timer)) database.remove(models.TimerHistory, id);
    database.update(models.Timer, timer.id, { statusSelect: stopped });
  }
  return { duration: 0, startDateT: null, endDateT: null };
}

/**
 * The keys have to be the same as those of the status map below, since one word from the request
 * picks both the new status and the step.
 */
const steps: Record<string, (call: ServiceCall, ticket: StoredRecord) => object> = {
  start,
  pause: stop,
  // Of all steps, only this one gives the ticket an end.
  stop: (call, ticket) => ({ ...stop(call, ticket), endDateT: timestamp() }),
  reset,
  validate: stop,
};

/** Ticket, timer and history change together with each press of the stopwatch. */
export const ticketServices = [
  statusService({
    model: models.Ticket,
    path: 'ticket/:id',
    member: 'targetStatus',
    field: 'ticketStatus',
    to: {
      start: statuses.inProgress,
      pause: statuses.inProgress,
      stop: statuses.resolved,
      reset: statuses.new,
      validate: statuses.closed,
    },
    from: {
      [statuses.new]: [statuses.inProgress],
      [statuses.inProgress]: [statuses.new, statuses.inProgress],
      [statuses.resolved]: [statuses.inProgress],
      [statuses.closed]: [statuses.inProgress, statuses.resolved],
    },
    // Start and pause both lead to 'in progress', so the statuses alone can't tell a second start
    // from a first. The timer decides: while it runs 'start' is refused, otherwise 'pause'. The
    // other presses pass this check in either state.
    prepare: (call, ticket) => {
      const { targetStatus } = call.body;
      const isRunning = timerOf(call, ticket)?.statusSelect === running;
      if (targetStatus === (isRunning ? 'start' : 'pause')) {
        throw new HttpFailure(400, 'This status is not possible now.');
      }
      return steps[targetStatus](call, ticket) as Record<string, unknown>;
    },
  }),
];
