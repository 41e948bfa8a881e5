import type { StoredRecord } from '../../database/Database.ts';
import { timestamp } from '../../database/Database.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { createService, statusService, updateService } from '../../services/writeServices.ts';
import { models } from './models.ts';
import { deletion, employeeOf, emptied } from './shared.ts';
import { timerStatuses } from './statuses.ts';

const { draft, running, paused, stopped } = timerStatuses;

/** The counted seconds with those of the present run; a correction grows along. */
export function countedUntilNow(timer: StoredRecord) {
  const isRunning = timer.statusSelect === running;
  const run = isRunning ? Math.round((Date.now() - Date.parse(timer.timerStartDateT)) / 1000) : 0;
  const { duration = 0, updatedDuration = duration } = timer;
  return {
    duration: duration + run,
    updatedDuration: updatedDuration + run,
    timerStartDateT: null,
  };
}

/** Phones write the start in their own time, without a zone. */
const startOf = ({ body }: ServiceCall): string =>
  body.startDateTime ? new Date(body.startDateTime).toISOString() : timestamp();

const fields = {
  projectId: 'project',
  projectTaskId: 'projectTask',
  productId: 'product',
  comments: 'comments',
};

export const timerServices: Route[] = [
  createService({
    model: models.TSTimer,
    path: 'timesheet/timer',
    fields,
    idName: 'timerId',
    messageStatus: 'Timer successfully created',
    prepare: (call) => ({
      employee: employeeOf(call).id,
      startDateTime: startOf(call),
      updatedDuration: call.body.duration ?? 0,
    }),
  }),
  updateService({
    model: models.TSTimer,
    path: 'timesheet/timer/update/:id',
    fields,
    messageStatus: 'Timer successfully updated',
    prepare: (call, timer) => ({
      ...emptied(call.body, fields),
      startDateTime: call.body.startDateTime ? startOf(call) : timer.startDateTime,
      updatedDuration: call.body.duration ?? timer.updatedDuration,
    }),
  }),
  statusService({
    model: models.TSTimer,
    path: 'timesheet/timer/status/:id',
    member: 'toStatus',
    to: { start: running, pause: paused, stop: stopped, reset: draft },
    from: { [running]: [draft, paused], [paused]: [running], [stopped]: [running, paused] },
    messageStatus: 'Timer status changed',
    prepare: (_call, timer, status) => {
      if (status === running) return { timerStartDateT: timestamp() };
      if (status === draft) return { duration: 0, updatedDuration: 0, timerStartDateT: null };
      return countedUntilNow(timer);
    },
  }),
  deletion({ model: models.TSTimer }),
];
