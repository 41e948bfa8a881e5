/*
 * Offers the calls that create, fill, send, decide on and delete expenses and their lines. The
 * shared write services do the common work, and the hooks passed to them add the rules of
 * expenses: only a draft changes its lines, only a manager decides, and a trip is paid by its
 * distance. The total of an expense is stored and not worked out on reading, so whatever adds,
 * moves or removes a line has to call refreshTotal.
 */
import type { Database, StoredRecord } from '../../database/Database.ts';
import { HttpFailure } from '../../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { quantity, written } from '../../services/suiteReply.ts';
import { createService, statusService, updateService } from '../../services/writeServices.ts';
import { day } from '../../suite/dates.ts';
import { distanceService } from './distances.ts';
import { cents, expenseNames, periodCode, tripAmount } from './expenses.ts';
import { models } from './models.ts';
import { allEmpty, checkManager, deletion, employeeOf, emptied, setTotals } from './shared.ts';
import { expenseStatuses } from './statuses.ts';

const { draft, waiting, validated, refused } = expenseStatuses;

const linesOf = (database: Database, expense: unknown): StoredRecord[] =>
  database.all(models.ExpenseLine).filter((line) => line.expense === expense);

/**
 * Adds up the lines anew instead of adjusting the old total. A line that is about to leave still
 * points at the expense, so the caller passes it as leaving; it is compared as an object, not by
 * id.
 */
function refreshTotal(database: Database, expense: unknown, leaving?: StoredRecord): void {
  const lines = linesOf(database, expense).filter((line) => line !== leaving);
  const amounts = lines.map((line) => line.totalAmount);
  // Rounded after the sum, because adding fractions can leave a tail. An expense without lines
  // gets 0.
  const inTaxTotal = cents(amounts.reduce((sum, amount) => sum + amount, 0));
  setTotals(database, models.Expense, expense, { inTaxTotal });
}

/** The report of a line, if it has one; only a draft lets its lines change. */
function checkDraft(database: Database, expense: unknown): void {
  // Where no report is found, as for a loose line, the check passes.
  const report = database.find(models.Expense, expense as number | null);
  if (report && report.statusSelect !== draft) {
    throw new HttpFailure(400, 'Only the lines of a draft can be changed.');
  }
}

/**
 * Keeps the three links in step: a trip goes to kilometricExpense, another line to generalExpense,
 * and the link of the other kind is cleared. Without an expense all three are null.
 */
const placeIn = (expense: unknown, line: Record<string, unknown>) => ({
  expense,
  generalExpense: line.kilometricAllowParam ? null : expense,
  kilometricExpense: line.kilometricAllowParam ? expense : null,
});

function addLines({ database, body }: ServiceCall, expense: StoredRecord): void {
  const ids: number[] = body.expenseLineIdList ?? [];
  // All the lines are fetched and checked before the first is written, so one that belongs
  // elsewhere stops the call while nothing has moved yet.
  const added = ids.map((id) => database.get(models.ExpenseLine, id));
  for (const line of added) {
    // A line is taken only while its expense can still be found, which frees the lines of a
    // deleted one. A line already on this expense passes and gets the same links again.
    if (database.find(models.Expense, line.expense) && line.expense !== expense.id) {
      throw new HttpFailure(400, 'The line belongs to another expense.');
    }
  }
  for (const line of added) {
    database.update(models.ExpenseLine, line.id, placeIn(expense.id, line));
  }
  refreshTotal(database, expense.id);
}

function newExpense(call: ServiceCall): Record<string, unknown> {
  const { database, user } = call;
  const code = periodCode(day(0));
  // The first expense of a month creates the period, and later ones find it by its code. The month
  // is that of today, not of the lines.
  const period =
    database.all(models.Period).find((known) => known.code === code) ??
    database.insert(models.Period, { code });
  return {
    employee: employeeOf(call).id,
    company: user.activeCompany,
    currency: database.find(models.Company, user.activeCompany)?.currency ?? null,
    period: period.id,
  };
}

/**
 * A separate step after the insert, because both names contain the id.
 */
function nameExpense({ database }: ServiceCall, { id, employee }: StoredRecord): void {
  const { name } = database.get(models.Employee, employee);
  database.update(models.Expense, id, expenseNames(id, name));
}

/** Taken over as they are, whatever the kind of the line. */
const commonFields = {
  comments: 'comments',
  projectId: 'project',
  projectTaskId: 'projectTask',
  toInvoice: 'toInvoice',
  expenseDate: 'expenseDate',
  employeeId: 'employee',
  companyId: 'company',
};

const generalFields = {
  expenseProductId: 'expenseProduct',
  totalAmount: 'totalAmount',
  totalTax: 'totalTax',
  currencyId: 'currency',
};

/**
 * The keys are members of the request and the values fields of the record. A line that is no trip
 * hands this same table to allEmpty, so a new trip field belongs here.
 */
const tripFields = {
  kilometricAllowParamId: 'kilometricAllowParam',
  kilometricTypeSelect: 'kilometricTypeSelect',
  distance: 'distance',
  fromCity: 'fromCity',
  toCity: 'toCity',
};

/** Checks the line, works out what a trip is worth and leaves out the fields of the other kind. */
function lineValues(call: ServiceCall, receipt: string): Record<string, unknown> {
  const { database, body } = call;
  const isTrip = body.expenseLineType === 'kilometric';
  const needed = isTrip
    ? ['kilometricAllowParamId', 'kilometricTypeSelect', 'fromCity', 'toCity']
    : ['expenseProductId'];
  // Tests for truth, so null, 0 and an empty text count as missing too. The distance and the
  // amount are not asked for.
  if (!['expenseDate', ...needed].every((member) => body[member])) {
    throw new HttpFailure(400, 'Some of what the line needs is missing.');
  }
  if (!isTrip) {
    // The receipt goes by one name when a line is created and by another when it is updated, so
    // the caller says which member to read.
    const justificationMetaFile = body[receipt] ?? null;
    return { ...allEmpty(tripFields), distance: 0, justificationMetaFile };
  }
  // The rate is read from the stored parameter, not from the request. A distance of 100 there and
  // back at 0.54 makes 108; without a distance the amount is 0.
  const { rate } = database.get(models.KilometricAllowParam, body.kilometricAllowParamId);
  const distance = quantity(body.distance ?? 0, 'distance');
  return {
    expenseProduct: null,
    justificationMetaFile: null,
    totalTax: 0,
    distance,
    totalAmount: tripAmount(distance, body.kilometricTypeSelect, rate),
  };
}

const lineFields = { ...commonFields, ...generalFields, ...tripFields };
/**
 * Splits off the employee, the company and the date, so that an update hands only the remaining
 * common fields to emptied.
 */
const { employeeId, companyId, expenseDate, ...clearable } = commonFields;

export const expenseServices: Route[] = [
  distanceService,
  {
    method: 'POST',
    path: '/ws/yav/expense/quick-create',
    handle: (call) => {
      const expense = call.database.insert(models.Expense, newExpense(call));
      nameExpense(call, expense);
      const reply = written('Expense successfully created', expense);
      // Keeps what the reply already holds and adds the id under the name that adding lines starts
      // from.
      return { ...reply, object: { ...reply.object, expenseId: expense.id } };
    },
  },
  createService({
    model: models.Expense,
    path: 'expense',
    fields: { employeeId: 'employee', companyId: 'company', currencyId: 'currency' },
    idName: 'expenseId',
    messageStatus: 'Expense successfully created',
    // Spread last, the values of the request win over those derived from the user.
    prepare: (call, values) => ({ ...newExpense(call), ...values }),
    // Both steps need the stored expense; addLines also sets the total, even when no lines were
    // named.
    after: (call, expense) => {
      nameExpense(call, expense);
      addLines(call, expense);
    },
  }),
  updateService({
    model: models.Expense,
    path: 'expense/add-line/:id',
    messageStatus: 'Expense successfully updated',
    // The check has to come first, because addLines writes straight away.
    prepare: (call, expense) => {
      checkDraft(call.database, expense.id);
      addLines(call, expense);
    },
  }),
  statusService({
    model: models.Expense,
    path: 'expense/send/:id',
    to: waiting,
    from: { [waiting]: [draft] },
    messageStatus: 'Expense sent',
    prepare: ({ database }, { id }) => {
      if (linesOf(database, id).length === 0) throw new HttpFailure(400, 'The expense is empty.');
    },
  }),
  statusService({
    model: models.Expense,
    path: 'expense/validate/:id',
    to: validated,
    from: { [validated]: [waiting] },
    messageStatus: 'Expense validated',
    prepare: checkManager,
  }),
  statusService({
    model: models.Expense,
    path: 'expense/refuse/:id',
    to: refused,
    from: { [refused]: [waiting] },
    messageStatus: 'Expense refused',
    // The returned ground is a change to the expense alongside its new status, and is null if none
    // was given.
    prepare: (call, expense) => {
      checkManager(call, expense);
      return { groundForRefusal: call.body.groundForRefusal ?? null };
    },
  }),
  // The lines of a deleted expense wait for another one.
  deletion({ model: models.Expense, check: (database, { id }) => checkDraft(database, id) }),

  createService({
    model: models.ExpenseLine,
    path: 'expense-line',
    fields: lineFields,
    idName: 'expenseLineId',
    messageStatus: 'Expense line successfully created',
    // A new line belongs to the caller unless the request names an employee. It gets no expense
    // here; that comes with add-line or with the creation of an expense.
    prepare: (call, values) => {
      const employee = values.employee ?? employeeOf(call).id;
      return { employee, ...lineValues(call, 'justificationFileId') };
    },
  }),
  updateService({
    model: models.ExpenseLine,
    path: 'expense-line/update/:id',
    fields: lineFields,
    messageStatus: 'Expense line successfully updated',
    prepare: (call, line) => {
      const { database, body } = call;
      // A missing or null expenseId leaves the line where it is.
      const expense = body.expenseId ?? line.expense;
      // The report that the line leaves and the one it joins must both be drafts, and both are
      // checked before any total is touched.
      checkDraft(database, line.expense);
      checkDraft(database, expense);
      // The old report is totalled without the line now, since the later refresh sees just the
      // expense the line ends up in. If the line stays, that refresh counts it again: a single
      // line changed from 108 to 20.5 takes the total to 0 here and to 20.5 afterwards.
      refreshTotal(database, line.expense, line);
      // The kind comes from the request, not from the stored line, so a line that changes its kind
      // also changes lists. placeIn only asks whether the value is truthy.
      const kind = { kilometricAllowParam: body.expenseLineType === 'kilometric' };
      return {
        ...emptied(body, clearable),
        ...lineValues(call, 'justificationMetaFileId'),
        ...placeIn(expense, kind),
      };
    },
    after: ({ database }, line) => refreshTotal(database, line.expense),
  }),
  deletion({
    model: models.ExpenseLine,
    check: (database, line) => checkDraft(database, line.expense),
    after: (database, line) => refreshTotal(database, line.expense),
  }),
];
