/*
 * Builds the sample expenses with their lines, receipts and periods from a compact list, and holds
 * the rules for amounts and names that the services use too. All of it runs once, while the module
 * loads: the periods first, then for each row its lines, and last the expense, which needs their
 * amounts and its period. Ids follow from the order of the list, so a row put in the middle shifts
 * those after it. Dates are counted from today, so the samples do not age.
 */
import { day, moment } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { users } from '../base/users.ts';
import { taskNamed } from '../project/tasks.ts';
import { allowances, employees, rates } from './employees.ts';
import { models } from './models.ts';
import { hrProduct } from './products.ts';
import { expenseStatuses } from './statuses.ts';

/**
 * A line is either a purchase, with type and amount, or a trip. For a trip the amount is worked
 * out and a given one is ignored.
 */
type LineRow = {
  /** Days from today. */
  on: number;
  comments: string;
  type?: string;
  amount?: number;
  tax?: number;
  /** Lines of the receipt; without them there is none. */
  receipt?: string[];
  trip?: [fromCity: string, toCity: string, distance: number, kilometricTypeSelect: 1 | 2];
  /**
   * Counts only with a trip, which otherwise uses the car.
   */
  allowance?: number;
  /**
   * The name of a task, through which the line gets its project as well.
   */
  task?: string;
  toInvoice?: true;
};

type ExpenseRow = {
  employee: number;
  status: number;
  /**
   * The first line sets the period and the creation day of the expense, so its place matters, and
   * a row that is not loose needs at least one.
   */
  lines: LineRow[];
  groundForRefusal?: string;
  /** Lines that wait for a report. */
  isLoose?: true;
};

const { alice, marie, tom, lea } = employees;
const { draft, waiting, validated, reimbursed, refused, cancelled } = expenseStatuses;

const rows: ExpenseRow[] = [
  {
    employee: alice,
    status: draft,
    lines: [
      {
        on: -3,
        type: 'EXP-TRAIN',
        amount: 74,
        comments: 'Nantes to La Rochelle and back',
        receipt: ['Train ticket', 'Nantes - La Rochelle', '74.00 EUR'],
        task: 'Install the station at the Old Port',
        toInvoice: true,
      },
      {
        on: -3,
        type: 'EXP-MEAL',
        amount: 23.5,
        tax: 2.14,
        comments: 'Lunch with Sophie Renaud',
        receipt: ['Le Vieux Port', 'Two set meals', '23.50 EUR'],
        task: 'Install the station at the Old Port',
        toInvoice: true,
      },
      {
        on: -2,
        trip: ['Nantes', 'Angers', 92, 2],
        comments: 'Visit of the welding shop',
        task: 'Bracket for the battery',
      },
    ],
  },
  {
    employee: alice,
    status: waiting,
    lines: [
      {
        on: -12,
        type: 'EXP-HOTEL',
        amount: 118,
        tax: 10.73,
        comments: 'Trade fair, one night',
        receipt: ['Hotel du Canal', 'One night, breakfast', '118.00 EUR'],
      },
    ],
  },
  {
    employee: alice,
    status: refused,
    groundForRefusal: 'The receipt of the dinner is missing.',
    lines: [{ on: -20, type: 'EXP-MEAL', amount: 64, tax: 5.82, comments: 'Dinner' }],
  },
  {
    employee: alice,
    status: validated,
    lines: [{ on: -26, trip: ['Nantes', 'Rennes', 113, 2], comments: 'Le Vélo Vert' }],
  },
  {
    employee: alice,
    status: reimbursed,
    lines: [
      {
        on: -48,
        type: 'EXP-TOOL',
        amount: 39.9,
        tax: 6.65,
        comments: 'Torque wrench',
        receipt: ['Torque wrench 5-25 Nm', '39.90 EUR'],
      },
    ],
  },
  {
    employee: alice,
    status: cancelled,
    lines: [{ on: -50, type: 'EXP-PARK', amount: 12, tax: 2, comments: 'Entered twice' }],
  },
  {
    employee: marie,
    status: waiting,
    lines: [
      {
        on: -6,
        trip: ['Nantes', 'La Rochelle', 137, 2],
        allowance: allowances.car,
        comments: 'Handover of the bicycles',
        task: 'Agree on the service plan',
        toInvoice: true,
      },
      {
        on: -6,
        type: 'EXP-PARK',
        amount: 14.2,
        tax: 2.37,
        comments: 'Car park at the harbour',
        receipt: ['Parking Vieux-Port', '14.20 EUR'],
      },
    ],
  },
  {
    employee: marie,
    status: draft,
    lines: [{ on: -1, type: 'EXP-MEAL', amount: 17.8, tax: 1.62, comments: 'Lunch' }],
  },
  {
    employee: tom,
    status: waiting,
    lines: [
      {
        on: -4,
        type: 'EXP-TOOL',
        amount: 56.4,
        tax: 9.4,
        comments: 'Drill bits for the trench',
        receipt: ['Drill bits, set of 12', '56.40 EUR'],
        task: 'Dig the cable trench',
      },
    ],
  },
  {
    employee: lea,
    status: waiting,
    lines: [{ on: -8, type: 'EXP-TRAIN', amount: 31, comments: 'Course in Rennes' }],
  },
  {
    employee: alice,
    status: draft,
    isLoose: true,
    lines: [
      {
        on: 0,
        type: 'EXP-MEAL',
        amount: 14.9,
        tax: 1.35,
        comments: 'Lunch on the way',
        receipt: ['Boulangerie Perrin', '14.90 EUR'],
      },
      { on: 0, trip: ['Nantes', 'Clisson', 34, 1], comments: 'Cycles Loire' },
      {
        on: -1,
        type: 'EXP-PARK',
        amount: 8.5,
        tax: 1.42,
        comments: 'Motorway',
        task: 'Install the station at the Old Port',
        toInvoice: true,
      },
    ],
  },
  {
    employee: marie,
    status: draft,
    isLoose: true,
    lines: [
      { on: -1, type: 'EXP-HOTEL', amount: 92, tax: 8.36, comments: 'Night in La Rochelle' },
      {
        on: -2,
        trip: ['Nantes', 'Pornic', 51, 2],
        allowance: allowances.car,
        comments: 'Hôtel des Dunes',
      },
    ],
  },
];

/**
 * Rounds to two decimals, which also takes off the tail of a sum such as 0.1 + 0.2.
 */
export const cents = (amount: number): number => Math.round(amount * 100) / 100;

/** A distance counts twice when the way leads there and back. */
export const tripAmount = (distance: number, kilometricTypeSelect: unknown, rate: number) =>
  cents(distance * (Number(kilometricTypeSelect) === 2 ? 2 : 1) * rate);

/**
 * Cuts the day off a date written as YYYY-MM-DD and leaves YYYY-MM.
 */
export const periodCode = (date: string): string => date.slice(0, 7);

/**
 * Id 7 gives 'EXP00007'; an id of more than five digits is kept whole.
 */
export const expenseNames = (id: number, employeeName: unknown) => {
  const expenseSeq = `EXP${String(id).padStart(5, '0')}`;
  return { expenseSeq, fullName: `${expenseSeq} - ${employeeName}` };
};

/**
 * The set keeps each month once, in the order of its first use. Loose lines count too, so a period
 * may have no expense.
 */
const months = new Set(rows.flatMap(({ lines: own }) => own.map(({ on }) => periodCode(day(on)))));
const periods = [...months].map((code, index) => ({ id: index + 1, code }));

/**
 * Filled by addLine and the loop below. The next ids of expenses and receipts come from the
 * lengths, so entries may only be appended.
 */
const expenses: Row[] = [];
const lines: Row[] = [];
const receipts: Row[] = [];

/**
 * Appends the line and its receipt, if it has one, and returns the amount so that the caller can
 * total the expense.
 */
function addLine(row: LineRow, employee: number, expense: number | null): number {
  const { on, comments, type, amount = 0, tax = 0, receipt, trip, task, toInvoice = false } = row;
  // Without a trip the empty array lets every default apply: no cities, no type and a distance of
  // 0.
  const [fromCity = null, toCity = null, distance = 0, kilometricTypeSelect = null] = trip ?? [];
  const allowance = trip ? (row.allowance ?? allowances.car) : null;
  // The ids of the allowances start at 1, so testing for truth is enough. The trip to Angers, 92
  // km there and back at 0.54, gives 99.36.
  const totalAmount = allowance
    ? tripAmount(distance, kilometricTypeSelect, rates[allowance])
    : amount;
  const projectTask = task ? taskNamed(task) : null;
  // The receipt has to be pushed before the line, which takes the id of the last one. Ids run from
  // 6001 upwards.
  if (receipt) {
    receipts.push({
      id: 6001 + receipts.length,
      fileName: `${receipt[0]}.pdf`,
      fileType: 'application/pdf',
      text: receipt,
      createdOn: moment(on),
    });
  }
  // The links follow the same rule as in the services: a trip fills kilometricExpense, another
  // line generalExpense, and a loose line neither.
  lines.push({
    employee,
    expense,
    generalExpense: trip ? null : expense,
    kilometricExpense: trip ? expense : null,
    expenseDate: day(on),
    createdOn: moment(on, '18:00'),
    comments,
    expenseProduct: type ? hrProduct(type) : null,
    totalAmount,
    totalTax: tax,
    currency: 1,
    company: 1,
    justificationMetaFile: receipt ? receipts.at(-1)?.id : null,
    fromCity,
    toCity,
    distance,
    kilometricTypeSelect,
    kilometricAllowParam: allowance,
    project: projectTask?.project ?? null,
    projectTask: projectTask?.id ?? null,
    toInvoice,
  });
  return totalAmount;
}

for (const { employee, status, lines: own, groundForRefusal = null, isLoose } of rows) {
  // A loose row gets no id and uses up no number, so the reports stay numbered without gaps.
  const id = isLoose ? null : expenses.length + 1;
  const amounts = own.map((line) => addLine(line, employee, id));
  // Comes after addLine, so that loose lines are stored although no expense is made for them.
  if (id === null) continue;
  // The name is found by position, which relies on the employees being listed by id from 1 on. The
  // first report totals 74 + 23.5 + 99.36 = 196.86.
  expenses.push({
    id,
    ...expenseNames(id, users[models.Employee][employee - 1].name),
    employee,
    company: 1,
    currency: 1,
    statusSelect: status,
    period: periods.find(({ code }) => code === periodCode(day(own[0].on)))?.id ?? null,
    inTaxTotal: cents(amounts.reduce((sum, amount) => sum + amount, 0)),
    groundForRefusal,
    createdOn: moment(own[0].on + 1),
  });
}

export const expenseRecords: Records = {
  [models.Period]: periods,
  [models.MetaFile]: receipts,
  [models.Expense]: expenses,
  [models.ExpenseLine]: lines,
};
