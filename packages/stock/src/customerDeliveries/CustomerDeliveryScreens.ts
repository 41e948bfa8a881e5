/*
 * Declares the delivery screens to the app: the params each one takes, how its code is loaded and
 * the options it is registered with. The module augmentation gives ScreenProps and navigation
 * their types, while CustomerDeliveryScreens is the map that is used at run time. A screen's name
 * has to be the same in both, as well as in the route names of customerDeliveryKind.
 */
import { lazyScreen, type ModuleScreens } from '@yav/core';
import type { StockMoveLineRecord } from '../moveLines/StockMoveLineRecord';
import type { StockMoveRecord } from '../moveLines/StockMoveRecord';
import type { StockProductRecord } from '../products/StockProductRecord';
import type { TrackingNumberRecord } from '../trackingNumbers/TrackingNumberRecord';

/**
 * Carries the whole record rather than its id, so these screens have a delivery to show from their
 * first render.
 */
type OpenDelivery = { customerDelivery: StockMoveRecord };

/**
 * Merges into the ScreenParams interface of the core package, so the core does not need to know
 * this module's screens.
 */
declare module '@yav/core' {
  interface ScreenParams {
    CustomerDeliveryListScreen: undefined;
    /**
     * Takes just the id, unlike the line screens, so a delivery can be opened or returned to
     * without having its record at hand.
     */
    CustomerDeliveryDetailScreen: { customerDeliveryId: number };
    CustomerDeliveryLineListScreen: OpenDelivery;
    CustomerDeliveryLineCreationScreen: OpenDelivery;
    CustomerDeliveryLineDetailScreen: OpenDelivery & {
      customerDeliveryLineId: number;
      /**
       * Optional, as is the number below: a line can be opened by its id alone.
       */
      productId?: number;
      /** The one that the user has just checked. */
      trackingNumber?: TrackingNumberRecord;
    };
    CustomerDeliverySelectProductScreen: OpenDelivery & {
      customerDeliveryLine: StockMoveLineRecord;
    };
    CustomerDeliverySelectTrackingScreen: OpenDelivery & {
      customerDeliveryLine: StockMoveLineRecord;
      /**
       * Passed beside the line because the tracking screen takes the product's name from here.
       */
      product: StockProductRecord;
    };
  }
}

/**
 * The import sits in a function, so the screen's code is loaded when it is asked for and not with
 * this map. The second argument names the export to take from the loaded module.
 */
export const CustomerDeliveryListScreen = lazyScreen(
  () => import('./CustomerDeliveryListScreen'),
  'CustomerDeliveryListScreen',
);
export const CustomerDeliveryDetailScreen = lazyScreen(
  () => import('./CustomerDeliveryDetailScreen'),
  'CustomerDeliveryDetailScreen',
);
export const CustomerDeliveryLineDetailScreen = lazyScreen(
  () => import('./CustomerDeliveryLineDetailScreen'),
  'CustomerDeliveryLineDetailScreen',
);
export const CustomerDeliveryLineCreationScreen = lazyScreen(
  () => import('./CustomerDeliveryLineCreationScreen'),
  'CustomerDeliveryLineCreationScreen',
);
/**
 * This screen and the two after it come from one module, which builds them together from the
 * delivery kind.
 */
export const CustomerDeliveryLineListScreen = lazyScreen(
  () => import('./customerDeliveryLineScreens'),
  'CustomerDeliveryLineListScreen',
);
export const CustomerDeliverySelectProductScreen = lazyScreen(
  () => import('./customerDeliveryLineScreens'),
  'CustomerDeliverySelectProductScreen',
);
export const CustomerDeliverySelectTrackingScreen = lazyScreen(
  () => import('./customerDeliveryLineScreens'),
  'CustomerDeliverySelectTrackingScreen',
);

/**
 * Spread first in each entry, so a screen can override the title or options with its own.
 */
const common = { title: 'Stock_CustomerDelivery', options: { shadedHeader: false } } as const;

/**
 * Only the list is marked for shortcuts, and it is also the only screen here that opens without
 * params.
 */
export const CustomerDeliveryScreens: ModuleScreens = {
  CustomerDeliveryListScreen: {
    ...common,
    component: CustomerDeliveryListScreen,
    isUsableOnShortcut: true,
  },
  CustomerDeliveryDetailScreen: {
    ...common,
    component: CustomerDeliveryDetailScreen,
    actionID: 'stock_customerDelivery_details',
  },
  CustomerDeliveryLineDetailScreen: {
    ...common,
    component: CustomerDeliveryLineDetailScreen,
    actionID: 'stock_customerDelivery_lineDetails',
  },
  CustomerDeliveryLineCreationScreen: {
    ...common,
    component: CustomerDeliveryLineCreationScreen,
  },
  CustomerDeliveryLineListScreen: {
    ...common,
    component: CustomerDeliveryLineListScreen,
    actionID: 'stock_customerDelivery_lineList',
  },
  CustomerDeliverySelectProductScreen: {
    ...common,
    component: CustomerDeliverySelectProductScreen,
  },
  CustomerDeliverySelectTrackingScreen: {
    ...common,
    component: CustomerDeliverySelectTrackingScreen,
  },
};
