/*
 * Holds the sample data for the mobile app's own configuration: its settings, its charts, the
 * layout of its dashboards, and the records for menu entries that the database is filled with. The
 * parts refer to each other by plain ids, which nothing here checks, so an id has to be changed in
 * all places at once. A chart id, for instance, stands in both `charts` and `dashboards`.
 */
import type { SampleData } from '../database/Database.ts';
import { models } from '../database/models.ts';

/**
 * The position gives the id in `mobileSettings`: 'app-stock' gets 1, 'app-manufacturing' 2. A name
 * put in between shifts the ids of those after it.
 */
const apps = [
  'app-stock',
  'app-manufacturing',
  'app-crm',
  'app-helpdesk',
  'app-hr',
  'app-quality',
  'app-intervention',
  'app-sale',
  'app-project',
];

/** What the app reads about itself from the server. */
export const mobileSettings = {
  id: 1,
  version: 1,
  minimalRequiredMobileAppVersion: '1.0.0',
  apps: apps.map((sequence, index) => ({
    id: index + 1,
    sequence,
    isAppEnabled: true,
    isCustomizeMenuEnabled: false,
    accessibleMenuList: [],
  })),
  isOneLineShortcut: true,
  mobileShortcutList: [
    {
      shortcutId: 1,
      mobileScreenName: 'CustomerDeliveryListScreen',
      iconName: 'truck',
      name: 'Deliveries',
    },
    {
      shortcutId: 2,
      mobileScreenName: 'ProductListScreen',
      iconName: 'cart-fill',
      name: 'Products',
    },
  ],
  dashboardIdList: [1],
  isTrackerMessageEnabled: true,
  isCustomerDeliveryLineAdditionEnabled: true,
  isSupplierArrivalLineAdditionEnabled: true,
  isVerifyCustomerDeliveryLineEnabled: true,
  isVerifySupplierArrivalLineEnabled: true,
  isVerifyInternalMoveLineEnabled: false,
  isVerifyInventoryLineEnabled: false,
  isInventoryValidationEnabled: true,
  isStockCorrectionValidationEnabled: true,
  isStockLocationManagementEnabled: true,
};

/**
 * Of a value only label and number are required; the charts below that bring values give nothing
 * else.
 */
export type Chart = {
  id: number;
  chartName: string;
  chartType: string;
  valueList: Array<{ label: string; value: number; color?: string; icon?: string; unit?: string }>;
  metaActionName: string | null;
};

const week = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri'];
/**
 * Pairs by position: in `perDay([18, 24, 12, 31, 9])` Mon gets 18 and Fri 9. A sixth number would
 * have no label, as `week` ends after five days.
 */
const perDay = (values: number[]) => values.map((value, index) => ({ label: week[index], value }));

/** Charts without values are counted from the records when they are asked for. */
export const charts: Chart[] = [
  {
    id: 1,
    chartName: 'Deliveries to prepare',
    chartType: 'indicator',
    metaActionName: null,
    valueList: [],
  },
  {
    id: 2,
    chartName: 'Parcels sent this week',
    chartType: 'bar',
    metaActionName: null,
    valueList: perDay([18, 24, 12, 31, 9]),
  },
  {
    id: 3,
    chartName: 'Lines picked per day',
    chartType: 'line',
    metaActionName: null,
    valueList: perDay([64, 80, 57, 91, 40]),
  },
  {
    id: 4,
    chartName: 'Stock by kind',
    chartType: 'pie',
    metaActionName: null,
    valueList: [],
  },
  {
    id: 5,
    chartName: 'Deliveries by client',
    chartType: 'bar',
    metaActionName: 'dashlet.deliveries.by.client',
    valueList: [],
  },
];

/** Charts of each line of a dashboard, by dashboard id. */
export const dashboards: Record<number, number[][]> = { 1: [[1], [2]], 2: [[3, 4], [5]] };

/**
 * Dashboard 2 is the one whose lines `dashboards` gives as charts 3 and 4, then chart 5.
 * `authorizedRoleSet` holds ids of the roles in the users' sample data, and `metaAction: 1` points
 * to the `MetaAction` row here.
 */
export const mobile: SampleData = {
  [models.MobileDashboard]: [
    {
      id: 2,
      appName: 'app-stock',
      isCustom: true,
      menuTitle: 'Warehouse figures',
      iconName: 'graph-up',
      menuOrder: 90,
      authorizedRoleSet: [1, 3],
    },
  ],
  [models.MetaAction]: [{ id: 1, name: 'stock-move-list' }],
  [models.MobileWebView]: [
    {
      id: 1,
      appName: 'app-stock',
      menuTitle: 'Server page',
      iconName: 'layers',
      menuOrder: 95,
      authorizedRoleSet: [3],
      url: null,
      metaAction: 1,
    },
  ],
};
