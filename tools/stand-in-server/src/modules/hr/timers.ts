import { moment } from '../../suite/dates.ts';
import type { Records } from '../../suite/ServerModule.ts';
import { minutesAgo } from '../intervention/minutesAgo.ts';
import { taskNamed } from '../project/tasks.ts';
import { employees } from './employees.ts';
import { models } from './models.ts';
import { hrProduct } from './products.ts';
import { timerStatuses } from './statuses.ts';

type TimerRow = {
  employee: number;
  task: string;
  activity: string;
  status: number;
  /** Minutes since it was made, and since it runs. */
  begun: number;
  running?: number;
  /** Minutes counted before. */
  counted: number;
  comments?: string;
};

const { alice, marie, tom } = employees;
const { running, paused, stopped } = timerStatuses;
const day = 1440;

const rows: TimerRow[] = [
  {
    employee: alice,
    task: 'Shake the bracket for 100 hours',
    activity: 'ACT-WORKSHOP',
    status: running,
    begun: 65,
    running: 18,
    counted: 35,
    comments: 'Second sample',
  },
  {
    employee: alice,
    task: 'Order spare tyres for the year',
    activity: 'ACT-OFFICE',
    status: paused,
    begun: 150,
    counted: 42,
  },
  {
    employee: alice,
    task: 'Install the station at the Old Port',
    activity: 'ACT-SITE',
    status: stopped,
    begun: day + 300,
    counted: 215,
    comments: 'Foundation and cables',
  },
  {
    employee: alice,
    task: 'Bracket for the battery',
    activity: 'ACT-DESIGN',
    status: stopped,
    begun: 2 * day + 200,
    counted: 90,
  },
  {
    employee: marie,
    task: 'Agree on the service plan',
    activity: 'ACT-OFFICE',
    status: running,
    begun: 25,
    running: 25,
    counted: 0,
  },
  {
    employee: tom,
    task: 'Connect the payment terminal',
    activity: 'ACT-SITE',
    status: running,
    begun: 50,
    running: 50,
    counted: 0,
  },
];

const midnight = moment(0, '00:00');

/** What is under way belongs to today, also right after midnight: its week may have begun then. */
function startOf(begun: number): string {
  const start = minutesAgo(begun).toISOString();
  return begun < day && start < midnight ? midnight : start;
}

export const timerRecords: Records = {
  [models.TSTimer]: rows.map(
    ({ employee, task, activity, status, begun, running: since, counted, comments = null }) => {
      const { id, project } = taskNamed(task);
      const changed = minutesAgo(since ?? begun - counted).toISOString();
      return {
        employee,
        project,
        projectTask: id,
        product: hrProduct(activity),
        statusSelect: status,
        startDateTime: startOf(begun),
        timerStartDateT: since ? changed : null,
        duration: counted * 60,
        updatedDuration: counted * 60,
        comments,
        updatedOn: changed,
      };
    },
  ),
};
