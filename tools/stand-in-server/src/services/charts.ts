/*
 * Serves the dashboards and charts that the loaded suite defines. A dashboard is a list of lines
 * with chart ids, and each chart is either a plain list of values or refers to a report that can
 * be filtered. For a report the client goes from the dashlet action to the view, from there to the
 * definition, then to the action with the first parameters, and finally posts its filter to get
 * the data. The name helpers keep these steps connected.
 */
import { HttpFailure } from '../http/HttpFailure.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import type { Suite } from '../suite/loadSuite.ts';
import type { Report } from '../suite/ServerModule.ts';

/** The server's names of the actions and the view that a filtered chart consists of. */
const chartOf = ({ name }: Report) => `chart.${name}`;
/**
 * The report deliveries.by.client gives action-chart-deliveries-by-client-init.
 */
const initOf = ({ name }: Report) => `action-chart-${name.replaceAll('.', '-')}-init`;
const dashletOf = ({ name }: Report) => `dashlet.${name}`;

function chartReply({ database, suite }: ServiceCall, id: number) {
  // The id is the position in the list counted from 1, so 0 or a text that is no number finds
  // nothing and ends in a 404.
  const chart = suite.dashboards.charts[id - 1];
  if (!chart) throw new HttpFailure(404, `There is no chart ${id}.`);
  const { chartName, chartType, values, report } = chart;
  return {
    id,
    chartName,
    chartType,
    valueList: values?.(database) ?? [],
    metaActionName: report ? dashletOf(report) : null,
  };
}

function reportNamed({ suite, params }: ServiceCall): Report {
  // Reports are stored without the prefix that chartOf adds, so it is taken off before the lookup.
  const report = suite.dashboards.reports.get(params.name.replace(/^chart\./, ''));
  if (!report) throw new HttpFailure(404, `There is no chart ${params.name}.`);
  return report;
}

/** Server actions of the charts: the view of a chart and its first parameters. */
export function chartActions({ reports }: Suite['dashboards']): Suite['actions'] {
  // Each report brings two actions: one that leads to its view and one that gives the initial
  // values of its filter.
  return Object.fromEntries(
    [...reports.values()].flatMap((report) => [
      [
        dashletOf(report),
        () => ({
          view: {
            context: { _chartUser: 'mobile' },
            views: [{ type: 'chart', name: chartOf(report) }],
          },
        }),
      ],
      [initOf(report), () => ({ values: report.initialValues })],
    ]),
  );
}

export const chartRoutes: Route[] = [
  {
    method: 'GET',
    path: '/ws/yav/mobiledashboard/:id',
    handle: (call) => {
      const { id } = call.params;
      // Dashboards are counted from 1 as well. If a line names a chart that does not exist, the
      // 404 of that chart fails the whole dashboard.
      const lines = call.suite.dashboards.lines[Number(id) - 1];
      if (!lines) throw new HttpFailure(404, `There is no dashboard ${id}.`);
      const dashboardLineList = lines.map((charts) => ({
        chartList: charts.map((chart) => chartReply(call, chart)),
      }));
      return { codeStatus: 200, object: { dashboardLineList } };
    },
  },
  {
    method: 'GET',
    path: '/ws/yav/mobilechart/:id',
    handle: (call) => ({ codeStatus: 200, object: chartReply(call, Number(call.params.id)) }),
  },
  {
    method: 'GET',
    path: '/ws/meta/chart/:name',
    handle: (call) => {
      const report = reportNamed(call);
      const { title, series, search } = report;
      return { status: 0, data: { title, series, search, onInit: initOf(report) } };
    },
  },
  {
    method: 'POST',
    path: '/ws/meta/chart/:name',
    handle: (call) => {
      // Without any filter in the body the report gets an empty object, not undefined.
      const dataset = reportNamed(call).dataset(call.database, call.body.data ?? {});
      return { status: 0, data: { dataset } };
    },
  },
];
