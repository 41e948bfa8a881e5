/*
 * Defines the home dashboard and the warehouse dashboard with the functions that supply their
 * charts. Some charts count stored moves and stock each time they are asked, others return fixed
 * sample figures. The report on deliveries additionally takes search values from the user.
 */
import type { Database } from '../../database/Database.ts';
import { day } from '../../suite/dates.ts';
import type { ChartValue, Dashboard, Report } from '../../suite/ServerModule.ts';
import { managerRole } from '../base/users.ts';
import { models } from './models.ts';
import { workerRole } from './roles.ts';

const week = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri'];
/**
 * Returns a function because a chart expects one, though these figures ignore the database. Labels
 * come from the five weekdays, so a sixth value would have none.
 */
const perDay = (values: number[]) => () =>
  values.map((value, index) => ({ label: week[index], value }));

function deliveriesToPrepare(database: Database): ChartValue[] {
  // Counts planned outgoing moves whose date is exactly this day; overdue ones appear under
  // neither label.
  const count = (date: string) =>
    database
      .all(models.StockMove)
      .filter((move) => move.typeSelect === 2 && move.statusSelect === 2)
      .filter((move) => move.estimatedDate === date).length;
  return [
    { label: 'Today', value: count(day(0)), icon: 'truck' },
    { label: 'Tomorrow', value: count(day(1)), icon: 'calendar' },
  ];
}

/**
 * Sums the current quantity per product category over all locations: lines of 5 and 3 in one
 * category give 8.
 */
function stockByKind(database: Database): ChartValue[] {
  const totals = new Map<string, number>();
  for (const record of database.all(models.StockLocationLine)) {
    const line = { model: models.StockLocationLine, record };
    const [kind] = database.values(line, 'product.productCategory.name') as string[];
    // Lines without a stockLocation, such as those linked through detailsStockLocation alone, stay
    // out of the sum.
    const isWhole = record.stockLocation != null;
    if (isWhole) totals.set(kind, (totals.get(kind) ?? 0) + record.currentQty);
  }
  return [...totals].map(([label, value]) => ({ label, value }));
}

const deliveriesByClient: Report = {
  name: 'deliveries.by.client',
  title: 'Deliveries by client',
  series: [{ key: 'deliveries', type: 'bar' }],
  search: [
    {
      name: 'statusSelect',
      title: 'Status',
      type: 'integer',
      widgetAttrs: { required: 'true' },
      selectionList: [
        { value: '2', title: 'Planned' },
        { value: '3', title: 'Realized' },
      ],
    },
    { name: 'fromDate', title: 'From', type: 'date' },
  ],
  initialValues: { statusSelect: 2 },
  // Counts outgoing moves per client. Without a status all statuses count, and without a date all
  // days do. The status may arrive as the text '2' from the selection or as the number 2 from the
  // initial values, hence the conversion. Dates are compared with >= as they are stored, so both
  // sides need the same sortable form. Moves without a known client are left out.
  dataset: (database, { statusSelect, fromDate }) => {
    const counts = new Map<string, number>();
    for (const move of database.all(models.StockMove)) {
      const isWanted =
        move.typeSelect === 2 &&
        (statusSelect == null || move.statusSelect === Number(statusSelect)) &&
        (!fromDate || move.estimatedDate >= fromDate);
      const client = database.find(models.Partner, move.partner)?.simpleFullName;
      if (isWanted && client) counts.set(client, (counts.get(client) ?? 0) + 1);
    }
    return [...counts].map(([client, deliveries]) => ({ client, deliveries }));
  },
};

/**
 * The first entry is the home page; the second is reached through its own menu entry, which is
 * tied to the worker and manager roles.
 */
export const dashboards: Dashboard[] = [
  {
    isHome: true,
    lines: [
      [{ chartName: 'Deliveries to prepare', chartType: 'indicator', values: deliveriesToPrepare }],
      [
        {
          chartName: 'Parcels sent this week',
          chartType: 'bar',
          values: perDay([18, 24, 12, 31, 9]),
        },
      ],
    ],
  },
  {
    menu: {
      menuTitle: 'Warehouse figures',
      iconName: 'graph-up',
      menuOrder: 90,
      authorizedRoleSet: [workerRole, managerRole],
    },
    lines: [
      [
        {
          chartName: 'Lines picked per day',
          chartType: 'line',
          values: perDay([64, 80, 57, 91, 40]),
        },
        { chartName: 'Stock by kind', chartType: 'pie', values: stockByKind },
      ],
      [{ chartName: 'Deliveries by client', chartType: 'bar', report: deliveriesByClient }],
    ],
  },
];
