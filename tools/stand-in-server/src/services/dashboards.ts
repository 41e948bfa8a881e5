import { charts, dashboards } from '../data/mobile.ts';
import type { Database } from '../database/Database.ts';
import { models } from '../database/models.ts';
import { HttpFailure } from '../http/HttpFailure.ts';
import type { Route } from '../http/routes.ts';

const deliveriesByClient = 'chart.deliveries.by.client';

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
    const isWanted =
      move.typeSelect === 2 &&
      (statusSelect == null || move.statusSelect === Number(statusSelect)) &&
      (!fromDate || move.estimatedDate >= fromDate);
    const client = database.find(models.Partner, move.partner)?.simpleFullName;
    if (isWanted && client) counts.set(client, (counts.get(client) ?? 0) + 1);
  }
  return [...counts].map(([client, deliveries]) => ({ client, deliveries }));
}

function checkChart(name: string): void {
  if (name !== deliveriesByClient) throw new HttpFailure(404, `There is no chart ${name}.`);
}

function chartNumbered(id: number) {
  const chart = charts.find((candidate) => candidate.id === id);
  if (!chart) throw new HttpFailure(404, `There is no chart ${id}.`);
  return chart;
}

/** Server actions of the charts: the view of a chart and its first parameters. */
export const chartActions: Record<string, () => unknown> = {
  'dashlet.deliveries.by.client': () => ({
    view: {
      context: { _chartUser: 'mobile' },
      views: [{ type: 'chart', name: deliveriesByClient }],
    },
  }),
  [definition.onInit]: () => ({ values: { statusSelect: 2 } }),
};

export const dashboardRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/yav/mobiledashboard/:id',
    handle: ({ params }) => {
      const lines = dashboards[Number(params.id)];
      if (!lines) throw new HttpFailure(404, `There is no dashboard ${params.id}.`);
      const dashboardLineList = lines.map((ids) => ({ chartList: ids.map(chartNumbered) }));
      return { codeStatus: 200, object: { dashboardLineList } };
    },
  },
  {
    method: 'GET',
    path: '/ws/yav/mobilechart/:id',
    handle: ({ params }) => ({ codeStatus: 200, object: chartNumbered(Number(params.id)) }),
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
      return { status: 0, data: { dataset: dataset(database, body.data ?? {}) } };
    },
  },
];
