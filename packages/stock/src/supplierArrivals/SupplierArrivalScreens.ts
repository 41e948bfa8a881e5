/*
 * Registers the screens of the supplier arrivals: the parameters each one takes, the component
 * that is loaded for it and its settings. The same screen name recurs in `ScreenParams`, in the
 * export and in the `SupplierArrivalScreens` table, and callers such as `navigation.navigate` use
 * it too, so a rename has to reach all of them.
 */
import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';

/**
 * Screens that take this get the whole arrival record, not an id, so they start from the arrival
 * as it was when the caller navigated.
 */
type OpenArrival = { supplierArrival: StockMoveRecord };
type OpenLine = OpenArrival & { supplierArrivalLine: StockMoveLineRecord };

declare module '@yav/core' {
  interface ScreenParams {
    SupplierArrivalListScreen: undefined;
    SupplierArrivalDetailsScreen: { supplierArrivalId: number };
    SupplierArrivalLineListScreen: OpenArrival;
    SupplierArrivalLineCreationScreen: OpenArrival;
    /**
     * The arrival comes as a record but the line as an id only, so the line has to be found by
     * that id.
     */
    SupplierArrivalLineDetailScreen: OpenArrival & {
      supplierArrivalLineId: number;
      productId?: number;
    };
    SupplierArrivalSelectProductScreen: OpenLine;
    SupplierArrivalSelectTrackingScreen: OpenLine & { product: StockProductRecord };
    SupplierArrivalAddTrackingScreen: OpenLine & { product: StockProductRecord };
  }
}

/**
 * The dynamic import keeps the code of the screen out of the initial load; the second argument is
 * the name of the export to take from it.
 */
export const SupplierArrivalListScreen = lazyScreen(
  () => import('./SupplierArrivalListScreen'),
  'SupplierArrivalListScreen',
);
export const SupplierArrivalDetailsScreen = lazyScreen(
  () => import('./SupplierArrivalDetailsScreen'),
  'SupplierArrivalDetailsScreen',
);
export const SupplierArrivalLineDetailScreen = lazyScreen(
  () => import('./SupplierArrivalLineDetailScreen'),
  'SupplierArrivalLineDetailScreen',
);
export const SupplierArrivalLineCreationScreen = lazyScreen(
  () => import('./SupplierArrivalLineCreationScreen'),
  'SupplierArrivalLineCreationScreen',
);
/**
 * This screen and the two selection screens come from one module, `supplierArrivalLineScreens`,
 * and differ only in the export name. That name must match the destructuring there.
 */
export const SupplierArrivalLineListScreen = lazyScreen(
  () => import('./supplierArrivalLineScreens'),
  'SupplierArrivalLineListScreen',
);
export const SupplierArrivalSelectProductScreen = lazyScreen(
  () => import('./supplierArrivalLineScreens'),
  'SupplierArrivalSelectProductScreen',
);
export const SupplierArrivalSelectTrackingScreen = lazyScreen(
  () => import('./supplierArrivalLineScreens'),
  'SupplierArrivalSelectTrackingScreen',
);
export const SupplierArrivalAddTrackingScreen = lazyScreen(
  () => import('./SupplierArrivalAddTrackingScreen'),
  'SupplierArrivalAddTrackingScreen',
);

/**
 * Spread first in each entry below, so a screen can override the title or the options by setting
 * its own. The `options` object is shared by reference between the entries.
 */
const common = { title: 'Stock_SupplierArrival', options: { shadedHeader: false } } as const;

export const SupplierArrivalScreens: ModuleScreens = {
  SupplierArrivalListScreen: {
    ...common,
    component: SupplierArrivalListScreen,
    isUsableOnShortcut: true,
  },
  SupplierArrivalDetailsScreen: {
    ...common,
    component: SupplierArrivalDetailsScreen,
    actionID: 'stock_supplierArrival_details',
  },
  SupplierArrivalLineDetailScreen: {
    ...common,
    component: SupplierArrivalLineDetailScreen,
    actionID: 'stock_supplierArrival_lineDetails',
  },
  SupplierArrivalLineCreationScreen: { ...common, component: SupplierArrivalLineCreationScreen },
  SupplierArrivalLineListScreen: {
    ...common,
    component: SupplierArrivalLineListScreen,
    actionID: 'stock_supplierArrival_lineList',
  },
  SupplierArrivalSelectProductScreen: { ...common, component: SupplierArrivalSelectProductScreen },
  SupplierArrivalSelectTrackingScreen: {
    ...common,
    component: SupplierArrivalSelectTrackingScreen,
  },
  SupplierArrivalAddTrackingScreen: { ...common, component: SupplierArrivalAddTrackingScreen },
};
