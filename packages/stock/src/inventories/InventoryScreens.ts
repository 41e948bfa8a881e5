import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';
import type { InventoryLineRecord, InventoryRecord } from './InventoryRecord';

type OpenInventory = { inventory: InventoryRecord };

/** Without a line, one is being created. */
type LineToCheck = OpenInventory & { inventoryLine?: InventoryLineRecord | null };

declare module '@yav/core' {
  interface ScreenParams {
    InventoryListScreen: undefined;
    InventoryPlannedDetailsScreen: { inventoryId: number };
    InventoryStartedDetailsScreen: { inventoryId: number };
    InventoryLineListScreen: OpenInventory;
    InventoryLineDetailsScreen: OpenInventory & {
      inventoryLineId?: number;
      productId: number;
      /** The one that the user has just checked. */
      trackingNumber?: TrackingNumberRecord;
    };
    InventorySelectProductScreen: LineToCheck;
    InventorySelectTrackingScreen: LineToCheck & { product: StockProductRecord };
  }
}

export const InventoryListScreen = lazyScreen(
  () => import('./InventoryListScreen'),
  'InventoryListScreen',
);
export const InventoryPlannedDetailsScreen = lazyScreen(
  () => import('./InventoryPlannedDetailsScreen'),
  'InventoryPlannedDetailsScreen',
);
export const InventoryStartedDetailsScreen = lazyScreen(
  () => import('./InventoryStartedDetailsScreen'),
  'InventoryStartedDetailsScreen',
);
export const InventoryLineDetailsScreen = lazyScreen(
  () => import('./InventoryLineDetailsScreen'),
  'InventoryLineDetailsScreen',
);
export const InventoryLineListScreen = lazyScreen(
  () => import('./InventoryLineListScreen'),
  'InventoryLineListScreen',
);
export const InventorySelectProductScreen = lazyScreen(
  () => import('./InventorySelectProductScreen'),
  'InventorySelectProductScreen',
);
export const InventorySelectTrackingScreen = lazyScreen(
  () => import('./InventorySelectTrackingScreen'),
  'InventorySelectTrackingScreen',
);

const common = { title: 'Stock_Inventory', options: { shadedHeader: false } } as const;

export const InventoryScreens: ModuleScreens = {
  InventoryListScreen: { ...common, component: InventoryListScreen, isUsableOnShortcut: true },
  InventoryPlannedDetailsScreen: {
    ...common,
    component: InventoryPlannedDetailsScreen,
    actionID: 'stock_inventory_plannedDetails',
  },
  InventoryStartedDetailsScreen: {
    ...common,
    component: InventoryStartedDetailsScreen,
    actionID: 'stock_inventory_startedDetails',
  },
  InventoryLineDetailsScreen: {
    ...common,
    component: InventoryLineDetailsScreen,
    actionID: 'stock_inventory_lineDetails',
  },
  InventoryLineListScreen: { ...common, component: InventoryLineListScreen },
  InventorySelectProductScreen: { ...common, component: InventorySelectProductScreen },
  InventorySelectTrackingScreen: { ...common, component: InventorySelectTrackingScreen },
};
