/*
 * Folds a list of modules into the one set of data behind the general services. Dashboards are
 * loaded first, because the menus made from them join the list as a last module before schema and
 * records are built. Module order matters: where two modules use the same key for an action, a
 * mobile setting or a French text, the later one wins.
 */
import { Database } from '../database/Database.ts';
import type { Translations } from '../database/recordReply.ts';
import type { Route } from '../http/routes.ts';
import { type Dashboards, dashboardMenus, loadDashboards } from './loadDashboards.ts';
import { loadRecords } from './loadRecords.ts';
import { loadSchema } from './loadSchema.ts';
import type { ServerModule } from './ServerModule.ts';

/** The modules put together: what the general services work with. */
export type Suite = {
  createDatabase: () => Database;
  dashboards: Dashboards;
  mobileSettings: Record<string, unknown>;
  actions: NonNullable<ServerModule['actions']>;
  services: Route[];
  /** Texts by language, by their English originals. */
  texts: Record<string, Translations>;
};

/**
 * Object.assign skips undefined, so a module without the part needs no check. The merge is
 * shallow: a repeated key replaces the whole earlier value.
 */
const merged = <Value>(records: Array<Record<string, Value> | undefined>): Record<string, Value> =>
  Object.assign({}, ...records);

function mobileSettings(modules: ServerModule[], { home }: Dashboards) {
  const apps = modules.flatMap(({ app }) => app ?? []);
  const shortcuts = modules.flatMap((module) => module.shortcuts ?? []);
  // Ids are positions counted from 1, so reordering modules renumbers apps and shortcuts. The
  // modules' own settings are spread last and can replace any key above them.
  return {
    id: 1,
    version: 1,
    apps: apps.map((sequence, index) => ({
      id: index + 1,
      sequence,
      isAppEnabled: true,
      isCustomizeMenuEnabled: false,
      accessibleMenuList: [],
    })),
    mobileShortcutList: shortcuts.map((shortcut, index) => ({
      shortcutId: index + 1,
      ...shortcut,
    })),
    dashboardIdList: home,
    ...merged(modules.map((module) => module.mobileSettings)),
  };
}

export function loadSuite(modules: ServerModule[], bulkCount = 0): Suite {
  const dashboards = loadDashboards(modules);
  const all = [...modules, dashboardMenus(dashboards)];
  const schema = loadSchema(all);
  const records = loadRecords(all, bulkCount);
  return {
    // Schema and records are built once per suite, and each call passes these same objects to a
    // new Database.
    createDatabase: () => new Database(schema, records),
    dashboards,
    mobileSettings: mobileSettings(modules, dashboards),
    actions: merged(modules.map((module) => module.actions)),
    // A later module may answer in the place of an earlier one.
    services: modules.toReversed().flatMap((module) => module.services ?? []),
    texts: { fr: merged(modules.map((module) => module.french)) },
  };
}
