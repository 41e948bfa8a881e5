import { day, moment } from '../../suite/dates.ts';
import type { Records, Row } from '../../suite/ServerModule.ts';
import { orderRecords } from '../manufacturing/orders.ts';
import { taskNamed } from '../project/tasks.ts';
import { employees, workOf } from './employees.ts';
import { inUnit, sumOfHours, weekOf } from './hours.ts';
import { models } from './models.ts';
import { hrProduct } from './products.ts';
import { timesheetStatuses } from './statuses.ts';

type LineRow = [work: string | null, activity: string, hours: number, comments: string | null];

const { alice, marie, tom, lea } = employees;
const { draft, waiting, validated, refused, cancelled } = timesheetStatuses;

/** How a day of each of them goes; the weeks take turns through these. */
const days: Record<number, LineRow[][]> = {
  [alice]: [
    [
      ['Bracket for the battery', 'ACT-DESIGN', 4.5, 'New weld, thicker plate'],
      ['Order spare tyres for the year', 'ACT-OFFICE', 2.5, null],
    ],
    [['Install the station at the Old Port', 'ACT-SITE', 7, 'With Tom on site']],
    [
      ['Shake the bracket for 100 hours', 'ACT-WORKSHOP', 3, null],
      [null, 'ACT-OFFICE', 4, 'Planning of the month'],
    ],
  ],
  [marie]: [
    [['Agree on the service plan', 'ACT-SITE', 7, 'At the town hall']],
    [
      ['Deliver the first forty bicycles', 'ACT-SITE', 3.5, null],
      ['Test ride with twenty clients', 'ACT-OFFICE', 3.5, 'Invitations'],
    ],
  ],
  [tom]: [
    [['Dig the cable trench', 'ACT-SITE', 7, null]],
    [['Draw the bracket', 'ACT-WORKSHOP', 6, 'Jig for the weld']],
  ],
  [lea]: [
    [['Lace the wheel', 'ACT-WORKSHOP', 7, null]],
    [
      ['Tension and true', 'ACT-WORKSHOP', 4, null],
      ['Check and adjust', 'ACT-WORKSHOP', 3, 'Brakes bedded in'],
    ],
  ],
};

/** What came up today. */
const today: Record<number, LineRow[]> = {
  [tom]: [['Gears of the touring bike in Bristol', 'ACT-SITE', 0.75, 'Cable was too long']],
};

type SheetRow = [employee: number, weeksAgo: number, status: number, groundForRefusal?: string];

const rows: SheetRow[] = [
  [alice, 0, draft],
  [alice, 1, waiting],
  [alice, 2, refused, 'Friday is missing.'],
  [alice, 3, validated],
  [alice, 4, cancelled],
  [marie, 0, draft],
  [marie, 1, waiting],
  [marie, 2, validated],
  [tom, 0, draft],
  [tom, 1, waiting],
  [lea, 0, draft],
  [lea, 1, waiting],
];

const sheets: Row[] = [];
const lines: Array<Row & { projectTask: number | null }> = [];

/** The operation of that name in the making of something, or else the task of a project. */
function bookedOn(work: string | null) {
  const operation = orderRecords[models.OperationOrder].find(({ name }) => name === work);
  const task = work && !operation ? taskNamed(work) : null;
  return {
    manufOrder: operation?.manufOrder ?? null,
    operationOrder: operation?.id ?? null,
    project: task?.project ?? null,
    projectTask: task?.id ?? null,
  };
}

for (const [employee, weeksAgo, statusSelect, groundForRefusal = null] of rows) {
  const id = sheets.length + 1;
  const week = weekOf(day(-7 * weeksAgo));
  const { timeLoggingPreferenceSelect } = workOf({ id: employee });
  const workDays = Array.from({ length: 60 }, (_, index) => day(-index))
    .filter((date) => date >= week.fromDate && date <= week.toDate)
    // Whoever works on a weekend's demo still finds a line of today.
    .filter((date) => ![0, 6].includes(new Date(date).getUTCDay()) || date === day(0))
    .reverse();
  const linesOf = (date: string, index: number) => [
    ...days[employee][index % days[employee].length],
    ...((date === day(0) && today[employee]) || []),
  ];
  const own = workDays.flatMap((date, index) =>
    linesOf(date, index).map(([work, activity, hours, comments]) => ({
      timesheet: id,
      employee,
      date,
      ...bookedOn(work),
      product: hrProduct(activity),
      hoursDuration: hours,
      duration: inUnit(hours, timeLoggingPreferenceSelect),
      comments,
      toInvoice: activity === 'ACT-SITE',
    })),
  );
  lines.push(...own);
  sheets.push({
    id,
    ...week,
    employee,
    company: 1,
    statusSelect,
    isCompleted: [waiting, validated].includes(statusSelect),
    groundForRefusal,
    timeLoggingPreferenceSelect,
    periodTotal: sumOfHours(own),
    createdOn: moment(-7 * weeksAgo),
  });
}

export const hoursOnTask = (task: unknown): number =>
  sumOfHours(lines.filter(({ projectTask }) => projectTask === task));

export const timesheetRecords: Records = {
  [models.Timesheet]: sheets,
  [models.TimesheetLine]: lines,
};
