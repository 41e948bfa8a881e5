import type { Database, StoredRecord } from '../database/Database.ts';
import type { Translations } from '../database/recordReply.ts';
import type { Route, ServiceCall } from '../http/routes.ts';
import type { Relation } from './relations.ts';

/** A record of the sample data; relations are ids. Without an id it gets the next free one. */
export type Row = { id?: number; [field: string]: unknown };

export type Records = Record<string, Row[]>;

export type Model = {
  relations?: Record<string, Relation>;
  /** Fields that a reference to the record shows beside `fullName`, `name` and `title`. */
  names?: string[];
  /** Decimal fields with their number of decimals: generic services answer them as text. */
  decimals?: Record<string, number>;
  /** Fields that hold one value out of a list. */
  selections?: Record<string, Array<[value: number | string, title: string]>>;
  /** Values that records get when nobody gives any. */
  defaults?: Record<string, unknown>;
  /** More fields for the records of this and earlier modules. */
  extend?: (record: Row) => Record<string, unknown> | undefined;
  /** Names of the templates that print a record; the user chooses among several. */
  printing?: string[];
  /** What the server does by itself after a generic service has written a record. */
  onSave?: (call: ServiceCall, record: StoredRecord) => void;
};

/** Reading only; reading, creating and changing; or all that, and deleting. */
export type Access = 'read' | 'write' | 'all';

export type Role = {
  id?: number;
  name: string;
  users: number[];
  /** By model, or by package as in "com.zolvec.apps.stock.db.*". */
  rights: Record<string, Access>;
  metaPermissions?: number[];
};

export type ChartValue = {
  label: string;
  value: number;
  color?: string;
  icon?: string;
  unit?: string;
};

/** A chart that the user filters: the server's own chart view. */
export type Report = {
  name: string;
  title: string;
  series: Array<Record<string, unknown>>;
  search: Array<Record<string, unknown>>;
  initialValues: Record<string, unknown>;
  dataset: (database: Database, parameters: Record<string, any>) => unknown[];
};

export type Chart = {
  chartName: string;
  chartType: string;
  values?: (database: Database) => ChartValue[];
  report?: Report;
};

export type Dashboard = {
  lines: Chart[][];
  /** On the app's first page. */
  isHome?: boolean;
  /** An entry of the module's menu that opens it. */
  menu?: { menuTitle: string; iconName: string; menuOrder: number; authorizedRoleSet: number[] };
};

/** All that one module of the suite brings. */
export type ServerModule = {
  /** The module's name in the app. */
  app?: string;
  /** What the suite has installed for it, as in "stock" for "zolvec-stock". */
  installs?: string[];
  /** By class name. A model of an earlier module is widened, not replaced. */
  models?: Record<string, Model>;
  /** The sample data, by class name; rows for earlier modules' models too. */
  records?: Records;
  /** App configurations: `AppStock` and the like, with the module's switches. */
  configurations?: Record<string, Record<string, unknown>>;
  /** What the module adds to the settings of the mobile app. */
  mobileSettings?: Record<string, unknown>;
  shortcuts?: Array<{ mobileScreenName: string; iconName: string; name: string }>;
  dashboards?: Dashboard[];
  roles?: Role[];
  /** French for the texts of the module's data and messages. */
  french?: Translations;
  services?: Route[];
  /** Server actions, as "ws/action" runs them. */
  actions?: Record<string, (call: ServiceCall) => unknown>;
  /** That many more records, for measuring. */
  bulk?: (count: number) => Records;
};
