/*
 * Answers the dashboard and chart routes from fixed lists of charts, with some values counted from
 * the database. Charts listed in counted get fresh values on each request, and the others keep the
 * values they are defined with. One chart can be filtered: its definition, its two actions and its
 * dataset belong together and are tied by the names declared here. Requests for another name on
 * the filtered routes end in a 404.
 */
import { day } from '../data/dates.ts';
import { type Chart, charts, dashboards } from '../data/mobile.ts';
import type { Database } from '../database/Database.ts';
import { models } from '../database/models.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import type { Route } from '../http/routes.ts';

const deliveriesByClient = 'chart.deliveries.by.client';

/**
 * The onInit name is also the key of an entry in chartActions, and the keys of the search fields
 * are what dataset reads from the posted data.
 */
const definition = {
  title: 'Deliveries by client',
  series: [{ key: 'deliveries', type: 'bar' }],
  onInit: 'action-chart-deliveries-by-client-init',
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
};

function dataset(database: Database, { statusSelect, fromDate }: Record<string, any>) {
  const counts = new Map<string, number>();
  for (const move of database.all(models.StockMove)) {
    // A filter that is missing lets everything through. The status may arrive as text, as in the
    // selection list above, so it is turned into a number first: '3' matches a move with 3. The
    // start date itself is included.
    const isWanted =
      move.typeSelect === 2 &&
      (statusSelect == null || move.statusSelect === Number(statusSelect)) &&
      (!fromDate || move.estimatedDate >= fromDate);
    // A move whose partner is not found, or has no name, is left out of the counts. Clients with
    // the same name share one bar.
    const client = database.find(models.Partner, move.partner)?.simpleFullName;
    if (isWanted && client) counts.set(client, (counts.get(client) ?? 0) + 1);
  }
  return [...counts].map(([client, deliveries]) => ({ client, deliveries }));
}

function checkChart(name: string): void {
  if (name !== deliveriesByClient) throw new HttpFailure(404, `There is no chart ${name}.`);
}

function deliveriesToPrepare(database: Database): Chart['valueList'] {
  // Counts moves with status 2, called Planned in the definition above, on exactly this date, so
  // late ones from earlier days do not appear under Today.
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

function stockByKind(database: Database): Chart['valueList'] {
  const totals = new Map<string, number>();
  for (const record of database.all(models.StockLocationLine)) {
    const line = { model: models.StockLocationLine, record };
    // The path leads from the line over its product to the category, and the result is a list, of
    // which the first value is taken.
    const [kind] = database.values(line, 'product.productCategory.name') as string[];
    // Lines of single tracking numbers repeat what the whole line already says. A product with one
    // line of 4 and four lines of 1 must add 4 to its kind, not 8.
    const isWhole = record.stockLocation != null;
    if (isWhole) totals.set(kind, (totals.get(kind) ?? 0) + record.currentQty);
  }
  return [...totals].map(([label, value]) => ({ label, value }));
}

/**
 * The keys are chart ids and have to match those in the chart list.
 */
const counted: Record<number, (database: Database) => Chart['valueList']> = {
  1: deliveriesToPrepare,
  4: stockByKind,
};

function chartReply(database: Database, id: number): Chart {
  const chart = charts.find((candidate) => candidate.id === id);
  if (!chart) throw new HttpFailure(404, `There is no chart ${id}.`);
  // Builds a new object, so the shared chart definition is not changed by the counted values.
  return { ...chart, valueList: counted[id]?.(database) ?? chart.valueList };
}

/** Server actions of the charts: the view of a chart and its first parameters. */
export const chartActions: Record<string, () => unknown> = {
  'dashlet.deliveries.by.client': () => ({
    view: {
      context: { _chartUser: 'mobile' },
      views: [{ type: 'chart', name: deliveriesByClient }],
    },
  }),
  // Opens the chart with the planned deliveries, in line with the status being a required field.
  [definition.onInit]: () => ({ values: { statusSelect: 2 } }),
};

export const dashboardRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/yav/mobiledashboard/:id',
    // The chart ids of each line are resolved one by one, and an unknown id among them turns the
    // whole answer into a 404.
    handle: ({ database, params }) => {
      const lines = dashboards[Number(params.id)];
      if (!lines) throw new HttpFailure(404, `There is no dashboard ${params.id}.`);
      const dashboardLineList = lines.map((ids) => ({
        chartList: ids.map((id) => chartReply(database, id)),
      }));
      return { codeStatus: 200, object: { dashboardLineList } };
    },
  },
  {
    method: 'GET',
    path: '/ws/yav/mobilechart/:id',
    handle: ({ database, params }) => ({
      codeStatus: 200,
      object: chartReply(database, Number(params.id)),
    }),
  },
  {
    method: 'GET',
    path: '/ws/meta/chart/:name',
    handle: ({ params }) => {
      checkChart(params.name);
      return { status: 0, data: definition };
    },
  },
  {
    method: 'POST',
    path: '/ws/meta/chart/:name',
    handle: ({ database, params, body }) => {
      checkChart(params.name);
      // A request without data counts the deliveries of any status and date.
      return { status: 0, data: { dataset: dataset(database, body.data ?? {}) } };
    },
  },
];
