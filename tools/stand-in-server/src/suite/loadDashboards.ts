import { models } from '../modules/base/models.ts';
import type { Chart, Report, Row, ServerModule } from './ServerModule.ts';

export type Dashboards = {
  /** Charts of each line by number: a chart's id is its place in `charts`, from 1. */
  lines: number[][][];
  charts: Chart[];
  home: number[];
  reports: Map<string, Report>;
  /** The menu entries that open dashboards. */
  menus: Row[];
};

/** Numbers the dashboards and charts of all modules. */
export function loadDashboards(modules: ServerModule[]): Dashboards {
  const result: Dashboards = { lines: [], charts: [], home: [], reports: new Map(), menus: [] };
  for (const { app: appName, dashboards = [] } of modules) {
    for (const { lines, isHome, menu } of dashboards) {
      const id = result.lines.push(
        lines.map((charts) => charts.map((chart) => result.charts.push(chart))),
      );
      if (isHome) result.home.push(id);
      if (menu) result.menus.push({ id, appName, isCustom: true, ...menu });
      for (const { report } of lines.flat()) {
        if (report) result.reports.set(report.name, report);
      }
    }
  }
  return result;
}

export const dashboardMenus = ({ menus }: Dashboards): ServerModule => ({
  records: { [models.MobileDashboard]: menus },
});
