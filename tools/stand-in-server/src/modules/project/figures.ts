/*
 * Computes the report of one project on request, from its tasks, timesheet lines and expense
 * lines. The raw figures are worked out first and then laid out as categories of indicators, where
 * money has a further level of subcategories. Nothing is stored, so each call reflects the current
 * records.
 */
import type { Route, ServiceCall } from '../../http/routes.ts';
import { existingRecord } from '../../services/suiteReply.ts';
import { day } from '../../suite/dates.ts';
import { models } from './models.ts';

const hourlyCost = 42;

const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);

/**
 * Rounds to two decimals for display only: 33.3333 becomes 33.33, while the sums behind it keep
 * their precision. Without a color the field stays undefined.
 */
const indicator = (title: string, value: number, unit: string, icon: string, color?: string) => ({
  title,
  value: Math.round(value * 100) / 100,
  unit,
  icon,
  color,
  label: title,
});

const red = '#DC3545';
const green = '#198754';

/** The figures of a project, out of its tasks and what the people spent on it. */
function figures(call: ServiceCall) {
  const { database, params } = call;
  const project = existingRecord(call, models.Project, params.id);
  // The defaults stand in for fields that are absent, so a project without sales data still gives
  // numbers.
  const { soldTime = 0, turnover = 0, invoiced = 0 } = project;
  const of = (model: string) => database.all(model).filter((row) => row.project === project.id);

  const tasks = of(models.ProjectTask);
  // A task whose status is not found counts as open.
  const open = tasks.filter(({ status }) => !database.find(models.TaskStatus, status)?.isCompleted);
  // Days are compared as text, which works because they are written year first. A task due today
  // is not late yet, and one without a due date never is.
  const late = open.filter(({ taskEndDate }) => taskEndDate && taskEndDate < day(0)).length;
  // Dividing by 1 when there are no tasks gives 0 instead of NaN. Tasks without progress count as
  // 0 and so lower the average.
  const progress = sum(tasks.map((task) => task.progress ?? 0)) / (tasks.length || 1);
  const hours = sum(of(models.TimesheetLine).map((line) => line.hoursDuration));
  const expenses = sum(of(models.ExpenseLine).map((line) => line.totalAmount));
  // All hours cost the same, whoever worked them. With 10 hours and 80 of expenses the costs are
  // 420 + 80 = 500, and a turnover of 450 leaves a margin of -50, shown in red.
  const costs = hours * hourlyCost + expenses;
  const margin = turnover - costs;

  const categoryList = [
    {
      title: 'Tasks',
      indicatorList: [
        indicator('Open tasks', open.length, '', 'card-list'),
        indicator('Late tasks', late, '', 'alarm', late > 0 ? red : green),
        indicator('Average progress', progress, '%', 'activity'),
      ],
    },
    {
      title: 'Time',
      indicatorList: [
        indicator('Sold time', soldTime, 'h', 'briefcase-fill'),
        indicator('Time spent', hours, 'h', 'clock-history'),
        indicator('Time left', soldTime - hours, 'h', 'hourglass-split'),
      ],
    },
    {
      title: 'Money',
      subCategoryList: [
        {
          title: 'Revenue',
          indicatorList: [
            indicator('Turnover', turnover, '€', 'graph-up'),
            indicator('Invoiced', invoiced, '€', 'receipt'),
          ],
        },
        {
          title: 'Costs',
          indicatorList: [
            indicator('Work and expenses', costs, '€', 'credit-card-fill'),
            indicator('Margin', margin, '€', 'piggy-bank', margin < 0 ? red : green),
          ],
        },
      ],
    },
  ];
  return { codeStatus: 200, messageStatus: 'Request successful', object: { categoryList } };
}

export const projectServices: Route[] = [
  { method: 'GET', path: '/ws/yav/project/reporting-values/:id', handle: figures },
];
