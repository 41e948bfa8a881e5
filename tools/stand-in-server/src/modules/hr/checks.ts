/*
 * Answers check requests for expense lines, expenses and timesheets. A table gives each kind its
 * model and a function that finds what is odd; one route per entry loads the record, runs the
 * function and wraps the findings in the reply. Findings about the record itself stay apart from
 * those about its lines.
 */
import type { StoredRecord } from '../../database/Database.ts';
import type { Route, ServiceCall } from '../../http/routes.ts';
import { existingRecord } from '../../services/suiteReply.ts';
import { day } from '../../suite/dates.ts';
import { models } from './models.ts';
import { linesOfSheet } from './timesheetServices.ts';

type Check = { checkType: 'error' | 'alert' | 'info'; message: string };

/**
 * The condition states the fault, so true means that the message is reported.
 */
type Rule = [isBroken: boolean, checkType: Check['checkType'], message: string];

/**
 * Keeps the rules that are broken, in their order; none broken gives an empty list.
 */
const broken = (rules: Rule[]): Check[] =>
  rules.filter(([isBroken]) => isBroken).map(([, checkType, message]) => ({ checkType, message }));

/**
 * Both limits are still allowed themselves: 500 passes, 500.01 is reported.
 */
const highAmount = 500;
const longDay = 10;

const checkLine = (line: StoredRecord): Check[] =>
  broken([
    [line.expenseDate > day(1), 'error', 'The date lies in the future.'],
    [!line.kilometricAllowParam && !line.justificationMetaFile, 'alert', 'The receipt is missing.'],
    [line.totalAmount > highAmount, 'info', 'The amount is unusually high.'],
  ]);

/** What the server finds odd about a record, and about the records that belong to it. */
const checks: Record<
  string,
  { model: string; find: (call: ServiceCall, record: StoredRecord) => [Check[], Check[][]] }
> = {
  'expense-line': { model: models.ExpenseLine, find: (_call, line) => [checkLine(line), []] },
  expense: {
    model: models.Expense,
    // Checks the expense as a whole and then each of its lines by the same rules as a single line.
    find: ({ database }, { id }) => {
      const lines = database.all(models.ExpenseLine).filter((line) => line.expense === id);
      const keys = lines.map((line) => `${line.expenseDate} ${line.totalAmount}`);
      // A set drops repeated keys, so fewer keys than lines means a double. Three equal lines
      // still give one alert.
      const isTwice = new Set(keys).size < keys.length;
      return [
        broken([[isTwice, 'alert', 'Two lines have the same date and amount.']]),
        lines.map(checkLine),
      ];
    },
  },
  timesheet: {
    model: models.Timesheet,
    // Adds up the hours by date before comparing, so entries of 6 and 5 hours on one day make 11
    // and raise the alert, though neither does alone. Several long days give a single alert.
    find: ({ database }, { id }) => {
      const hours = new Map<string, number>();
      for (const { date, hoursDuration } of linesOfSheet(database, id)) {
        hours.set(date, (hours.get(date) ?? 0) + hoursDuration);
      }
      const isLong = [...hours.values()].some((sum) => sum > longDay);
      return [broken([[isLong, 'alert', 'A day has more than ten hours.']]), []];
    },
  },
};

export const checkServices: Route[] = Object.entries(checks).map(([name, { model, find }]) => ({
  method: 'GET',
  path: `/ws/yav/${name}/check/:id`,
  handle: (call) => {
    // The second list has one entry per line of an expense, empty where nothing was found, so its
    // positions follow the lines.
    const [own, others] = find(call, existingRecord(call, model, call.params.id));
    return {
      codeStatus: 200,
      messageStatus: 'Request successful',
      object: { checks: own, otherChecks: others.map((found) => ({ checks: found })) },
    };
  },
}));
