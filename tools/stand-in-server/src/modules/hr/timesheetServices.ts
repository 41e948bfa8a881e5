import type { Database, StoredRecord } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { existingRecord, quantity } from '../../services/suiteReply.ts';
import { createService, statusService, updateService } from '../../services/writeServices.ts';
import { localTime } from '../../suite/dates.ts';
import { inUnit, roundHours, sumOfHours, unitTitle, weekOf } from './hours.ts';
import { models } from './models.ts';
import { checkManager, deletion, employeeOf, emptied, setTotals } from './shared.ts';
import { timerStatuses, timesheetStatuses } from './statuses.ts';
import { countedUntilNow } from './timerServices.ts';

const { draft, waiting, validated, refused, cancelled } = timesheetStatuses;

export const linesOfSheet = (database: Database, timesheet: unknown): StoredRecord[] =>
  database.all(models.TimesheetLine).filter((line) => line.timesheet === timesheet);

function refreshTotals(database: Database, { timesheet, projectTask }: StoredRecord): void {
  const periodTotal = sumOfHours(linesOfSheet(database, timesheet));
  setTotals(database, models.Timesheet, timesheet, { periodTotal });
  refreshTask(database, projectTask);
}

function refreshTask(database: Database, task: unknown, leaving?: StoredRecord): void {
  const lines = database
    .all(models.TimesheetLine)
    .filter((line) => line.projectTask === task && line !== leaving);
  setTotals(database, models.ProjectTask, task, { spentTime: sumOfHours(lines) });
}

function checkDraft(database: Database, timesheet: unknown): void {
  const sheet = database.find(models.Timesheet, timesheet as number | null);
  if (sheet && sheet.statusSelect !== draft) {
    throw new HttpFailure(400, 'Only the lines of a draft can be changed.');
  }
}

function newSheet(call: ServiceCall) {
  const { id, timeLoggingPreferenceSelect } = employeeOf(call);
  return { employee: id, company: call.user.activeCompany, timeLoggingPreferenceSelect };
}

const isWithin = (date: string, { fromDate, toDate }: StoredRecord): boolean =>
  fromDate <= date && (!toDate || date <= toDate);

/** The user's draft for a day; time logged on a project needs no timesheet to begin with. */
function sheetFor(call: ServiceCall, date: string): StoredRecord {
  const { database } = call;
  const employee = employeeOf(call).id;
  return (
    database
      .all(models.Timesheet)
      .find(
        (sheet) =>
          sheet.employee === employee && sheet.statusSelect === draft && isWithin(date, sheet),
      ) ?? database.insert(models.Timesheet, { ...newSheet(call), ...weekOf(date) })
  );
}

/** Makes lines of timers. Whatever still runs ends with it. */
function declareTimers({ database, body }: ServiceCall, sheet: StoredRecord): void {
  for (const id of body.timerIdList ?? []) {
    const timer = database.get(models.TSTimer, id);
    const declared = database.find(models.TimesheetLine, timer.timesheetLine);
    if (declared) throw new HttpFailure(400, 'The timer is in a timesheet already.');
    const counted = countedUntilNow(timer);
    const hoursDuration = roundHours((counted.updatedDuration || counted.duration) / 3600);
    const { project, projectTask, product, comments, startDateTime } = timer;
    const line = database.insert(models.TimesheetLine, {
      timesheet: sheet.id,
      employee: sheet.employee,
      timer: timer.id,
      date: localTime(new Date(startDateTime)).slice(0, 10),
      hoursDuration,
      duration: inUnit(hoursDuration, sheet.timeLoggingPreferenceSelect),
      project,
      projectTask,
      product,
      comments,
    });
    database.update(models.TSTimer, timer.id, {
      ...counted,
      statusSelect: timerStatuses.stopped,
      timesheetLine: line.id,
    });
    refreshTotals(database, line);
  }
}

const lineFields = {
  projectId: 'project',
  projectTaskId: 'projectTask',
  manufOrderId: 'manufOrder',
  operationOrderId: 'operationOrder',
  productId: 'product',
  toInvoice: 'toInvoice',
  comments: 'comments',
};

function lineValues({ body }: ServiceCall, sheet: StoredRecord) {
  const date = String(body.date ?? '').slice(0, 10);
  if (!date) throw new HttpFailure(400, 'A date is needed.');
  if (!isWithin(date, sheet)) {
    throw new HttpFailure(400, 'The date lies outside the period of the timesheet.');
  }
  const hoursDuration = quantity(body.duration, 'duration');
  const duration = inUnit(hoursDuration, sheet.timeLoggingPreferenceSelect);
  return { date, hoursDuration, duration };
}

const lineServices: Route[] = [
  createService({
    model: models.TimesheetLine,
    path: 'timesheet-line',
    fields: lineFields,
    idName: 'timesheetLineId',
    messageStatus: 'Timesheet line successfully created',
    prepare: (call) => {
      const { database, body } = call;
      const sheet = body.timesheetId
        ? existingRecord(call, models.Timesheet, body.timesheetId)
        : sheetFor(
            call,
            String(body.date ?? '').slice(0, 10) || localTime(new Date()).slice(0, 10),
          );
      checkDraft(database, sheet.id);
      return { timesheet: sheet.id, employee: sheet.employee, ...lineValues(call, sheet) };
    },
    after: ({ database }, line) => refreshTotals(database, line),
  }),
  updateService({
    model: models.TimesheetLine,
    path: 'timesheet-line/update/:id',
    fields: lineFields,
    messageStatus: 'Timesheet line successfully updated',
    prepare: (call, line) => {
      const { database, body } = call;
      checkDraft(database, line.timesheet);
      refreshTask(database, line.projectTask, line);
      const sheet = database.get(models.Timesheet, line.timesheet);
      return { ...emptied(body, lineFields), ...lineValues(call, sheet) };
    },
    after: ({ database }, line) => refreshTotals(database, line),
  }),
];

/** The same services as projects offer them: a suite without projects doesn't know them. */
const businessLineServices = lineServices.map((service) => ({
  ...service,
  path: service.path.replace('/yav/', '/yav/business/'),
  handle: (call: ServiceCall) => {
    const isThere = call.database
      .all(models.MetaModule)
      .some(({ name, installed }) => name === 'zolvec-project' && installed);
    if (!isThere) throw new HttpFailure(404, 'There is no such service.');
    return service.handle(call);
  },
}));

const behindGreenwich = 5 * 3_600_000;

/** This server stands in New York, where midnight of Greenwich belongs to the day before. */
const dayOf = (dateTime: string | null | undefined): string | null =>
  dateTime ? new Date(Date.parse(dateTime) - behindGreenwich).toISOString().slice(0, 10) : null;

export const timesheetServices: Route[] = [
  ...lineServices,
  ...businessLineServices,
  createService({
    model: models.Timesheet,
    path: 'timesheet',
    fields: {},
    idName: 'timesheetId',
    messageStatus: 'Timesheet successfully created',
    prepare: (call) => {
      const fromDate = dayOf(call.body.fromDate);
      const toDate = dayOf(call.body.toDate);
      if (!fromDate) throw new HttpFailure(400, 'A start date is needed.');
      if (toDate && toDate < fromDate) {
        throw new HttpFailure(400, 'The period ends before it begins.');
      }
      return { ...newSheet(call), fromDate, toDate };
    },
    after: declareTimers,
  }),
  updateService({
    model: models.Timesheet,
    path: 'timesheet/add-timer/:id',
    messageStatus: 'Timers added to the timesheet',
    prepare: (call, sheet) => {
      checkDraft(call.database, sheet.id);
      declareTimers(call, sheet);
    },
  }),
  statusService({
    model: models.Timesheet,
    path: 'timesheet/status/:id',
    member: 'toStatus',
    to: { confirm: waiting, validate: validated, refuse: refused, cancel: cancelled },
    from: {
      [waiting]: [draft],
      [validated]: [waiting],
      [refused]: [waiting],
      [cancelled]: [draft, waiting],
    },
    messageStatus: 'Timesheet status changed',
    prepare: (call, sheet, status) => {
      const { database, body } = call;
      if (status === validated || status === refused) checkManager(call, sheet);
      if (status === refused) {
        return { isCompleted: false, groundForRefusal: body.groundForRefusal ?? null };
      }
      if (status === waiting) {
        if (linesOfSheet(database, sheet.id).length === 0) {
          throw new HttpFailure(400, 'The timesheet is empty.');
        }
        const { needValidation } = database.get(models.AppTimesheet, 1);
        return { isCompleted: true, statusSelect: needValidation ? waiting : validated };
      }
      return {};
    },
  }),
  {
    method: 'GET',
    path: '/ws/yav/timesheet/convertPeriod/:id',
    handle: (call) => {
      const sheet = existingRecord(call, models.Timesheet, call.params.id);
      const { periodTotal, timeLoggingPreferenceSelect: unit } = sheet;
      const periodTotalConvert = inUnit(periodTotal, unit);
      return {
        codeStatus: 200,
        messageStatus: 'Request successful',
        object: { periodTotalConvert, periodTotalConvertTitle: unitTitle(unit) },
      };
    },
  },
  deletion({
    model: models.Timesheet,
    check: (database, { id }) => checkDraft(database, id),
    // Timers without a line can be declared again.
    after: (database, { id }) => {
      for (const line of linesOfSheet(database, id)) {
        database.remove(models.TimesheetLine, line.id);
        refreshTask(database, line.projectTask);
      }
    },
  }),
  deletion({
    model: models.TimesheetLine,
    check: (database, line) => checkDraft(database, line.timesheet),
    after: refreshTotals,
  }),
];
