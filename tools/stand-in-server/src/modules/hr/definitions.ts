/*
 * Tells the server how the records of this module hang together: which fields point at another
 * record, which lists are gathered from the other side, and which names, decimals, titles and
 * starting values belong to a model. Two models also get fields that are worked out rather than
 * listed here: an employee through workOf and a project task through hoursOnTask. The starting
 * statuses come from statuses.ts while the titles are numbered by hand, so both have to keep to
 * the same numbers.
 */
import { inverse, one } from '../../suite/relations.ts';
import type { Model } from '../../suite/ServerModule.ts';
import { workOf } from './employees.ts';
import { models } from './models.ts';
import { expenseStatuses, timerStatuses, timesheetStatuses } from './statuses.ts';
import { hoursOnTask } from './timesheets.ts';

/** What both hours and expenses are booked on. */
const imputation = {
  project: one(models.Project),
  projectTask: one(models.ProjectTask),
};

/**
 * Spread into the relations of expenses and expense lines, and used whole as those of timesheets,
 * so a relation added here reaches all three models.
 */
const reportOfEmployee = { employee: one(models.Employee), company: one(models.Company) };

/**
 * The statuses that expenses and timesheets share. From 4 on they part: 4 is 'Reimbursed' for an
 * expense but 'Refused' for a timesheet, so a higher number means nothing without its model.
 */
const statusTitles: Array<[number, string]> = [
  [1, 'Draft'],
  [2, 'Waiting for validation'],
  [3, 'Validated'],
];

/**
 * An expense line has three links to its expense: expense itself, and generalExpense or
 * kilometricExpense according to its kind. The two lists of an expense are gathered from the
 * latter two, so a line with just expense set would count in a search on expense but be in neither
 * list.
 */
export const definitions: Record<string, Model> = {
  [models.Employee]: {
    relations: {
      employeeVehicleList: inverse(models.EmployeeVehicle, 'employee'),
      product: one(models.Product),
    },
    extend: workOf,
  },
  [models.EmployeeVehicle]: {
    relations: {
      employee: one(models.Employee),
      kilometricAllowParam: one(models.KilometricAllowParam),
    },
    names: ['startDate', 'endDate', 'kilometricAllowParam'],
  },
  [models.KilometricAllowParam]: {},
  [models.Period]: { names: ['code'] },
  [models.ProjectTask]: { extend: ({ id }) => ({ spentTime: hoursOnTask(id) }) },
  [models.Expense]: {
    relations: {
      ...reportOfEmployee,
      currency: one(models.Currency),
      period: one(models.Period),
      generalExpenseLineList: inverse(models.ExpenseLine, 'generalExpense'),
      kilometricExpenseLineList: inverse(models.ExpenseLine, 'kilometricExpense'),
    },
    names: ['expenseSeq'],
    decimals: { inTaxTotal: 2 },
    selections: {
      statusSelect: [...statusTitles, [4, 'Reimbursed'], [5, 'Refused'], [6, 'Canceled']],
    },
    defaults: { statusSelect: expenseStatuses.draft, inTaxTotal: 0, groundForRefusal: null },
  },
  [models.ExpenseLine]: {
    relations: {
      ...reportOfEmployee,
      ...imputation,
      currency: one(models.Currency),
      expense: one(models.Expense),
      expenseProduct: one(models.Product),
      generalExpense: one(models.Expense),
      justificationMetaFile: one(models.MetaFile),
      kilometricAllowParam: one(models.KilometricAllowParam),
      kilometricExpense: one(models.Expense),
    },
    decimals: { totalAmount: 2, totalTax: 2 },
    selections: {
      kilometricTypeSelect: [
        [1, 'One way'],
        [2, 'Round trip'],
      ],
    },
    defaults: { totalAmount: 0, totalTax: 0, toInvoice: false },
  },
  [models.Timesheet]: {
    relations: reportOfEmployee,
    selections: { statusSelect: [...statusTitles, [4, 'Refused'], [5, 'Canceled']] },
    defaults: {
      statusSelect: timesheetStatuses.draft,
      isCompleted: false,
      periodTotal: 0,
      groundForRefusal: null,
    },
  },
  [models.TimesheetLine]: {
    relations: {
      ...imputation,
      employee: one(models.Employee),
      manufOrder: one(models.ManufOrder),
      operationOrder: one(models.OperationOrder),
      product: one(models.Product),
      timer: one(models.TSTimer),
      timesheet: one(models.Timesheet),
    },
    defaults: { toInvoice: false },
  },
  [models.TSTimer]: {
    relations: {
      ...imputation,
      employee: one(models.Employee),
      product: one(models.Product),
      timesheetLine: one(models.TimesheetLine),
    },
    selections: {
      statusSelect: [
        [1, 'Draft'],
        [2, 'Running'],
        [3, 'Paused'],
        [4, 'Stopped'],
      ],
    },
    defaults: { statusSelect: timerStatuses.draft, duration: 0, updatedDuration: 0 },
  },
};
